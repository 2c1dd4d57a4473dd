/*
 * Provides the white boxes that make up the cancellation form. The plain one just wraps its
 * children. The explained one builds on it, adding a title and an info button that opens a sheet
 * with further text, through a ref it keeps itself, so callers supply texts and no open or close
 * logic.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { InfoButton } from '../../../ui/infoSheet/InfoButton';
import type { InfoText } from '../../../ui/infoSheet/InfoParagraph';
import { InfoSheet } from '../../../ui/infoSheet/InfoSheet';

/** A part of the form. */
export const Card = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

type ExplainedProps = {
  title: TextKey;
  /** The sheet that its "i" opens. */
  info: { title: TextKey; height: number; texts: readonly InfoText[] };
  /**
   * Drawn between the title row and the sheet.
   */
  children: ReactNode;
};

/** A part with something to read up on. */
export function ExplainedCard({ title, info, children }: ExplainedProps) {
  // Each card has its own ref, so its button opens its own sheet.
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <Card>
      <View style={styles.head}>
        <Text style={styles.title}>{translate(title)}</Text>
        <InfoButton onPress={() => sheet.current?.open()} about={translate(title)} />
      </View>
      {children}
      <InfoSheet ref={sheet} {...info} />
    </Card>
  );
}

/**
 * `flexShrink` lets a long title wrap instead of pushing the info button out of the row.
 */
const styles = StyleSheet.create({
  card: {
    gap: scale(14),
    padding: scale(16),
    borderRadius: scale(13),
    backgroundColor: color.white,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(12),
  },
  title: { flexShrink: 1, ...text.heading },
});
