/*
 * Frames a page with a bar that holds either a back arrow or a cross, never both. `cancel` alone
 * decides: when it is given, the cross calls it and moves to the end of the bar; otherwise the
 * arrow calls `popToPreviousPage`. The picture is rendered before the bar and the children, so
 * that they are painted over it.
 */
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { BackgroundImage } from '../../../../ui/basics/BackgroundImage';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { BackArrow } from '../../../../ui/headers/BackArrow';
import { Icon } from '../../../../ui/icon/Icon';
import { margin } from '../../../../ui/pages/margin';

type Props = {
  /**
   * Required even with `cancel`, though nothing calls it then.
   */
  popToPreviousPage: () => void;
  /** With it, a cross takes the arrow's place. */
  cancel?: () => void;
  /**
   * Only for the arrow; the cross has a fixed test ID.
   */
  popTestID?: string;
  /** Scrolls under the bar. */
  children: ReactNode;
};

/** A page before the green steps: a bar on the app's picture. */
export function OfflinePecHeader({ popToPreviousPage, cancel, ...props }: Props) {
  // The page runs up behind the system's status bar; this inset, as padding, keeps the bar below
  // it.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBar barStyle="dark-content" />
      <BackgroundImage />
      <View style={[styles.bar, cancel && styles.end]}>
        {cancel ? (
          <Touchable
            onPress={cancel}
            style={reach}
            accessibilityLabel={translate('cancel')}
            testID="offline_pec_nav_bar_close"
          >
            <Icon name="x" size={scale(24)} color={color.mineShaft} />
          </Touchable>
        ) : (
          <BackArrow
            onPress={popToPreviousPage}
            tint={color.mineShaft}
            isOnMargin
            testID={props.popTestID ?? 'offline_pec_nav_bar_pop'}
          />
        )}
      </View>
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(52),
    paddingHorizontal: margin,
  },
  end: { justifyContent: 'flex-end' },
});
