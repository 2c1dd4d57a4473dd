/*
 * Draws a row for the top of a screen that can hold a back arrow at its start and a cross at its
 * end. The two don't depend on each other: `type` brings the arrow, `addCancelIcon` the cross, and
 * with neither the row stays empty at its minimum height. The bar doesn't navigate by itself: a
 * press only calls `pop` or `cancel`, which the caller has to supply.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { BackArrow } from '../../../../ui/headers/BackArrow';
import { Icon } from '../../../../ui/icon/Icon';
import { type Identified, partIds } from '../../../../ui/partIds';

export const NavigationBarTypes = { push: 'push' } as const;

type Props = Identified & {
  /** "push" has a way back; a bar without a type has none. */
  type?: (typeof NavigationBarTypes)['push'];
  pop?: () => void;
  /**
   * Drawn inside the arrow, so it shows only together with `type` "push".
   */
  leftIconText?: string;
  /** On a coloured ground. */
  whiteIcons?: boolean;
  /**
   * `whiteIcons` changes only the arrow: the cross is white either way.
   */
  addCancelIcon?: boolean;
  cancel?: () => void;
};

/** A bar without a ground of its own, laid over the top of a screen. */
export function NavigationBar({ type, whiteIcons = false, addCancelIcon, ...props }: Props) {
  // The parts' test ids derive from the bar's label and a suffix, so a change of either changes
  // what tests look for.
  const idOf = partIds(props.accessibilityLabel);
  return (
    <View style={styles.bar}>
      {type === NavigationBarTypes.push && (
        <BackArrow
          onPress={props.pop}
          size={whiteIcons ? 20 : 30}
          tint={whiteIcons ? color.white : color.black}
          testID={idOf('_arrow_left')}
        >
          {props.leftIconText && (
            <Text style={styles.text} testID={idOf('_arrow_left_text')}>
              {props.leftIconText}
            </Text>
          )}
        </BackArrow>
      )}
      {addCancelIcon && (
        <View style={styles.end}>
          <Touchable
            onPress={props.cancel}
            style={reach}
            accessibilityLabel={translate('cancel')}
            testID={idOf('_cancel')}
          >
            <Icon name="x" size={scale(24)} color={color.white} />
          </Touchable>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(44),
    paddingHorizontal: scale(16),
  },
  text: { ...font.medium, fontSize: scale(15), color: color.white },
  end: { marginStart: 'auto' },
});
