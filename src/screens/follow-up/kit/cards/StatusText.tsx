import { StyleSheet } from 'react-native';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { StyledText } from '../../../../ui/styledText/StyledText';
import { NoticeBox } from './NoticeBox';

type Props = {
  /** May hold "<bold>" and "<b>". */
  text: string;
  /** Why the insurer or the employer refused. */
  motif?: string | null;
};

/** What a status means for the member. */
export const StatusText = ({ text, motif }: Props) => (
  <>
    <StyledText text={text} tagStyles={tagStyles} style={styles.text} />
    {!!motif && <NoticeBox tone="paleRed" text={motif} />}
  </>
);

const tagStyles = { bold: { ...font.bold } };

const styles = StyleSheet.create({
  text: { ...text.note, lineHeight: scale(19) },
});
