/*
 * Draws a button that floats in the lower end corner of its parent, with an icon and, unless
 * minimized, a text beside it. It holds no state: the parent decides when it shrinks.
 */
import { StyleSheet, Text } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Touchable } from '../../../../ui/buttons/Touchable';
import type { IconName } from '../../../../ui/icon/glyphs';
import { Icon } from '../../../../ui/icon/Icon';

type Props = {
  icon: IconName;
  /**
   * Also the accessibility label, so the button keeps its spoken name while the text is hidden.
   */
  text: TextKey;
  /** Leaves the icon alone, while the list below moves. */
  isMinimized: boolean;
  onPress: () => void;
  /** Of the button and of its text. */
  ids: [button: string, text?: string];
};

/** Starts a new request from the list of the others. */
export const FloatingButton = ({ icon, text, isMinimized, onPress, ids }: Props) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={translate(text)}
    style={styles.button}
    testID={ids[0]}
  >
    <Icon name={icon} size={scale(24)} color={color.white} />
    {!isMinimized && (
      <Text style={styles.text} testID={ids[1]}>
        {translate(text)}
      </Text>
    )}
  </Touchable>
);

/**
 * Minimized, the button is 14 + 24 + 14 = 52 wide before scaling, equal to its minimum height.
 * With a radius of 26 that makes a circle, so a change to icon, padding, height or radius has to
 * keep this sum.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    end: scale(16),
    bottom: scale(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    minHeight: scale(52),
    paddingHorizontal: scale(14),
    borderRadius: scale(26),
    backgroundColor: color.forestGreen,
    boxShadow: `0 ${scale(2)}px ${scale(8)}px ${color.blackWithLightOpacity}`,
  },
  text: { ...font.semiBold, fontSize: scale(14), color: color.white },
});
