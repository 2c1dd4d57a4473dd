import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { StyledText } from '../../../../ui/styledText/StyledText';

type Props = {
  /** Something to do, or a refusal. */
  tone: keyof typeof tones;
  /** In the mark: something to read rather than to heed. */
  sign?: '!' | 'i';
  /** May hold "<bold>" and "<b>". Anything that a server wrote goes in as it came. */
  text?: string | null;
  /** Under the text: `Motifs`, or another line. */
  children?: ReactNode;
};

/** A box with a mark that catches the eye. */
export const NoticeBox = ({ tone, sign = '!', text, children }: Props) => {
  const { ground, mark, ink } = tones[tone];
  return (
    <View style={[styles.box, { backgroundColor: ground }]}>
      <View style={[styles.mark, { backgroundColor: mark }]} aria-hidden>
        <Text allowFontScaling={false} style={styles.sign}>
          {sign}
        </Text>
      </View>
      <View style={styles.content}>
        {!!text && (
          <StyledText text={text} tagStyles={tagStyles} style={[styles.text, { color: ink }]} />
        )}
        {children}
      </View>
    </View>
  );
};

const tones = {
  amber: { ground: color.cookie, mark: color.buttercup, ink: color.darkGrey },
  red: { ground: color.carnation25, mark: color.carnation, ink: color.carnation },
  paleRed: { ground: color.geraldine, mark: color.carnation, ink: color.carnation },
};

const markSize = Math.round(scale(20));

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: scale(10),
    padding: scale(12),
    borderRadius: scale(10),
  },
  mark: {
    width: markSize,
    height: markSize,
    borderRadius: markSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  sign: { ...font.bold, fontSize: scale(13), color: color.white },
  content: { flex: 1, gap: scale(8) },
  text: { ...font.semiBold, fontSize: scale(13), lineHeight: scale(19) },
});

const tagStyles = { bold: { ...font.bold } };
