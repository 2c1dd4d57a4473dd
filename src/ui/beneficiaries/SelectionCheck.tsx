/*
 * Draws a translucent green disc with a check mark, laid over an avatar.
 */
import { StyleSheet, View } from 'react-native';
import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { Icon } from '../icon/Icon';

/** Covers the avatar of who is chosen. */
export const SelectionCheck = ({ testID }: { testID?: string }) => (
  <View style={styles.disc} testID={testID}>
    <Icon name="check-bold" size={scale(22)} color={color.white} />
  </View>
);

/**
 * Positioned from the top and start of the parent, which therefore has to begin where the avatar
 * does. The size is fixed and does not follow the avatar's.
 */
const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    top: 0,
    start: 0,
    width: scale(45),
    height: scale(45),
    borderRadius: scale(22.5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.forestGreen,
    opacity: 0.8,
  },
});
