import { ScrollView, StyleSheet, Text } from 'react-native';
import { color } from '../../core/theme/color';
import { verticalScale } from '../../core/theme/windowDimensions';
import { BorderDivider } from '../basics/BorderDivider';
import { StyledText } from '../styledText/StyledText';

type Props = {
  title: string;
  /** May hold inline tags; scrolls when the window is too low for it. */
  message: string;
  isCentred?: boolean;
  titleLabel?: string;
  messageLabel?: string;
};

/** What a card says: a title, a line, a text. */
export function TitledMessage({ title, message, isCentred, titleLabel, messageLabel }: Props) {
  return (
    <>
      <Text role="heading" style={styles.title} accessibilityLabel={titleLabel}>
        {title}
      </Text>
      <BorderDivider borderBottomWidth={1} borderBottomColor={color.alto} height={1} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.messageArea}>
        <StyledText
          text={message}
          style={[styles.message, isCentred && styles.centred]}
          accessibilityLabel={messageLabel}
        />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  title: {
    marginTop: verticalScale(14),
    marginBottom: verticalScale(16),
    textAlign: 'center',
    fontFamily: 'Barlow-Medium',
    fontSize: verticalScale(16),
    color: color.black,
  },
  scroll: { flexGrow: 0 },
  messageArea: { paddingTop: verticalScale(21), paddingBottom: verticalScale(33) },
  message: {
    fontFamily: 'Barlow-Medium',
    fontSize: verticalScale(14),
    lineHeight: verticalScale(20),
    color: color.emperor,
  },
  centred: { fontFamily: 'Barlow', textAlign: 'center' },
});
