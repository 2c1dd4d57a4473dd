import type { Ref } from 'react';
import { type HostInstance, StyleSheet } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { StyledText } from '../../../ui/styledText/StyledText';

type Props = {
  /** `titleRef` of the journey. */
  ref?: Ref<HostInstance>;
  /** May hold "<green>". */
  text: string;
  testID?: string;
};

/** The title of a page without the green head of the steps. */
export const GreenTitle = (props: Props) => (
  <StyledText {...props} role="heading" tagStyles={tagStyles} style={styles.title} />
);

const tagStyles = { green: { color: color.forestGreen } };

const styles = StyleSheet.create({
  title: {
    ...font.bold,
    fontSize: scale(22),
    lineHeight: scale(29),
    color: color.emperor,
  },
});
