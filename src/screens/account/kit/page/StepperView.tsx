import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { BackArrow } from '../../../../ui/headers/BackArrow';

/** How many steps there are, and which one shows. */
export type Bars = { count: 3 | 4; step: number };

type Props = {
  /** None for a flow that doesn't go step by step. */
  bars?: Bars;
  /** Without it there is no arrow. */
  onBackPressed?: () => void;
};

/** The head of the account flows: a way back, and how far the member has come. */
export function StepperView({ bars, onBackPressed }: Props) {
  const { top } = useSafeAreaInsets();
  const isCentred = bars?.count === 3;
  return (
    <View style={[styles.row, { marginTop: top }]}>
      <View style={isCentred && styles.side}>
        {onBackPressed && (
          <BackArrow
            onPress={onBackPressed}
            isThick
            isOnMargin
            size={28}
            tint={color.forestGreen}
            testID={isCentred ? 'stepper_view_arrow_left_thick' : 'stepper_view_arrow-left-thick'}
          />
        )}
      </View>
      {bars && <StepBars {...bars} />}
      {isCentred && <View style={styles.side} />}
    </View>
  );
}

const StepBars = ({ count, step }: Bars) => (
  <View
    style={styles.bars}
    role="img"
    accessible
    accessibilityLabel={translate('sign-up-step', step, count)}
  >
    {Array.from({ length: count }, (_, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its position
        key={index}
        style={[styles.bar, index < step && styles.lit]}
        testID={`stepper_view_step_${index + 1}`}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(16),
    minHeight: verticalScale(56),
    paddingHorizontal: scale(20),
  },
  side: { flex: 1, alignItems: 'flex-start' },
  bars: { flexDirection: 'row', gap: scale(8) },
  bar: {
    width: scale(52),
    height: scale(6),
    borderRadius: scale(3),
    backgroundColor: color.lightGrey,
  },
  lit: { backgroundColor: color.primrose },
});
