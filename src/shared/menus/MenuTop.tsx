import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BgSideMenu } from '../../assets/backgrounds/BgSideMenu';
import { translate } from '../../core/i18n/translate';
import { scale } from '../../core/theme/windowDimensions';
import { BackArrow } from '../../ui/headers/BackArrow';
import { menuMargin } from './menuMargin';

type Props = {
  closeDrawer: () => void;
  /** Across from the way out. */
  end?: ReactNode;
  children: ReactNode;
};

/** The top of a side menu: a picture with the way out of the drawer, and what stands under that. */
export function MenuTop({ closeDrawer, end, children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.top, { paddingTop: top + scale(16) }]}>
      <View style={StyleSheet.absoluteFill} aria-hidden>
        <BgSideMenu width="100%" height="100%" />
      </View>
      <View style={styles.row}>
        <View style={styles.arrow}>
          <BackArrow onPress={closeDrawer} accessibilityLabel={translate('alert_close')} />
        </View>
        {end}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { paddingHorizontal: menuMargin, paddingBottom: scale(28), overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // The glyph has room of its own at its sides.
  arrow: { marginStart: -scale(4) },
});
