/*
 * Turns a pair of kind and text key into what is drawn. The key is translated and goes to a
 * StyledText, whose style is the shared paragraph style with the kind's own laid over it. A notice
 * goes to the yellow band instead, and a note or a bullet gets a View around its text.
 */
import { StyleSheet, View } from 'react-native';
import { type TextKey, translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { text } from '../../core/theme/texts';
import { scale } from '../../core/theme/windowDimensions';
import { StyledText } from '../styledText/StyledText';
import { Notice } from './Notice';

type Kind =
  | 'heading'
  | 'subheading'
  | 'italic'
  | 'text'
  | 'smallText'
  | 'bullet'
  | 'notice'
  /** Orange, between two lines. */
  | 'note';

/** One paragraph to read: how it looks, and what it says. */
export type InfoText = readonly [Kind, TextKey];

type Props = { text: InfoText; testID?: string };

export function InfoParagraph({ text: [kind, key], testID = key }: Props) {
  // Has to come before the lookup `styles[kind]`: there is no style named "notice", and returning
  // here narrows the kind to those that have one.
  if (kind === 'notice') return <Notice text={translate(key)} testID={testID} />;
  const text = (
    <StyledText
      role={kind === 'heading' || kind === 'subheading' ? 'heading' : undefined}
      text={translate(key)}
      tagStyles={tagStyles}
      style={[styles.paragraph, styles[kind]]}
      testID={testID}
    />
  );
  if (kind === 'note') return <View style={styles.noteFrame}>{text}</View>;
  // The kinds left over need no frame, so their text is returned bare.
  if (kind !== 'bullet') return text;
  return (
    <View style={styles.bulletRow}>
      <View style={styles.dot} />
      {text}
    </View>
  );
}

const dotSize = Math.round(scale(6));
/**
 * Shared by the paragraph and the dot, so that a bullet's dot stands level with the middle of its
 * first line. Before scaling that is (19 - 6) / 2 = 6.5 above the dot; a bullet with another line
 * height would need another margin.
 */
const lineHeight = scale(19);

const styles = StyleSheet.create({
  paragraph: { ...font.regular, fontSize: scale(13), lineHeight, color: color.emperor },
  heading: {
    marginTop: scale(8),
    ...text.subheading,
    lineHeight: scale(21),
  },
  subheading: { marginTop: scale(4), ...font.bold, color: color.mineShaft },
  italic: { ...font.bold, fontStyle: 'italic' },
  text: { fontSize: scale(15), lineHeight: scale(22) },
  smallText: {},
  note: { ...font.medium, color: color.buttercup },
  noteFrame: {
    marginTop: scale(4),
    paddingVertical: scale(12),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: color.gallery,
  },
  bullet: { flex: 1 },
  bulletRow: { flexDirection: 'row', gap: scale(10) },
  dot: {
    width: dotSize,
    height: dotSize,
    marginTop: (lineHeight - dotSize) / 2,
    borderRadius: dotSize / 2,
    backgroundColor: color.emperor,
  },
});

const tagStyles = StyleSheet.create({
  bold: { ...font.bold },
  green: { ...font.bold, color: color.forestGreen },
  dot: { ...font.extraBold, fontSize: scale(22) },
});
