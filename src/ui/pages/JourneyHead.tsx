import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { reach } from '../buttons/reach';
import { Touchable } from '../buttons/Touchable';
import { BackArrow } from '../headers/BackArrow';
import { Icon } from '../icon/Icon';
import { Corner } from './Corner';
import { margin } from './margin';

type Props = {
  /** Without it there is no arrow. */
  back?: () => void;
  /** Without it there is no cross. */
  cancel?: () => void;
  /** Stands between the two: how far the member has come. */
  progress?: ReactNode;
  testIDs?: { back?: string; cancel?: string };
  /** A `JourneyTitle`, unless it scrolls with the step. */
  children?: ReactNode;
};

/** The green top of a request's steps. The step below it scrolls under its corner. */
export function JourneyHead({ back, cancel, progress, testIDs, children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.head, { paddingTop: top }, !!children && styles.titled]}>
      <StatusBar barStyle="light-content" />
      <View style={styles.bar}>
        <View style={styles.side}>
          {back && <BackArrow onPress={back} isOnMargin testID={testIDs?.back} />}
        </View>
        {progress}
        <View style={[styles.side, styles.end]}>
          {cancel && (
            <Touchable
              onPress={cancel}
              style={reach}
              accessibilityLabel={translate('cancel')}
              testID={testIDs?.cancel}
            >
              <Icon name="x" size={scale(24)} color={color.white} />
            </Touchable>
          )}
        </View>
      </View>
      {children}
      {!!children && <Corner />}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { zIndex: 1, paddingHorizontal: margin, backgroundColor: color.forestGreen },
  titled: { paddingBottom: scale(20) },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(52),
  },
  side: { flexDirection: 'row', minWidth: scale(24) },
  end: { justifyContent: 'flex-end' },
});
