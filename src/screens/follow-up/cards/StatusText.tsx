import { StyleSheet } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { StyledText } from '../../../ui/styledText/StyledText';

/** What a status means for the member. May hold "<bold>" and "<b>". */
export const StatusText = ({ text }: { text: string }) => (
  <StyledText text={text} tagStyles={tagStyles} style={styles.text} />
);

const tagStyles = { bold: { ...font.bold } };

const styles = StyleSheet.create({
  text: { ...font.medium, fontSize: scale(13), lineHeight: scale(19), color: color.greyishBrown },
});
