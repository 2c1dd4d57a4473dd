import { StyleSheet, Text, View } from 'react-native';
import { isRTL } from '../../../../core/i18n/i18n';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';

type Props = {
  label: string;
  /** Green in place of grey. A grey button still takes taps. */
  isReady: boolean;
  /** Without it the button is dead. */
  onPress?: () => void;
  /** Leaves out the arrowhead that points onwards. */
  isPlain?: boolean;
  testID?: string;
  labelTestID?: string;
};

/** The button at the end of a step. */
export function StepButton({ label, isReady, onPress, isPlain, ...ids }: Props) {
  const tint = isReady ? color.white : color.greyishBrown;
  return (
    <Touchable
      onPress={onPress}
      disabled={!onPress}
      style={[styles.button, isReady && styles.ready]}
      testID={ids.testID}
    >
      <Text style={[styles.label, { color: tint }]} testID={ids.labelTestID}>
        {label}
      </Text>
      {!isPlain && (
        <View style={styles.chevron}>
          <Icon name={isRTL() ? 'chevron-left' : 'chevron-right'} size={scale(22)} color={tint} />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: scale(6),
    minHeight: scale(46),
    paddingHorizontal: scale(22),
    borderRadius: scale(23),
    backgroundColor: color.lightGrey,
  },
  ready: { backgroundColor: color.forestGreen },
  label: { ...font.bold, fontSize: scale(16) },
  chevron: { marginEnd: -scale(8) },
});
