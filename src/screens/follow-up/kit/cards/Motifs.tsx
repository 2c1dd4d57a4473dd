import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';

type Props = {
  /** As the insurer wrote them. */
  texts?: readonly (string | null | undefined)[];
  /** Of the dots and the texts. */
  tint?: string;
};

/** The documents that the insurer asks for, as a list with dots. */
export const Motifs = ({ texts, tint = color.darkGrey }: Props) => (
  <View role="list" style={styles.list}>
    {texts?.map((text, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two documents may have the same name
      <View key={position} role="listitem" style={styles.row}>
        <View style={[styles.dot, { backgroundColor: tint }]} />
        <Text style={[styles.text, { color: tint }]}>{text}</Text>
      </View>
    ))}
  </View>
);

const dotSize = Math.round(scale(6));

const styles = StyleSheet.create({
  list: { gap: scale(6) },
  row: { flexDirection: 'row', gap: scale(8) },
  dot: { width: dotSize, height: dotSize, borderRadius: dotSize / 2, marginTop: scale(6) },
  text: { flex: 1, minWidth: 0, ...font.bold, fontSize: scale(13), lineHeight: scale(18) },
});
