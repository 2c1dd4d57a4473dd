/*
 * Draws rows whose content unfolds under the title at a press. `Accordion` alone remembers which
 * row is open, by its title. Each row only gets a flag and a `toggle`, so a press travels up and
 * the new state comes back down as `isOpen`.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { isRTL } from '../../../core/i18n/i18n';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { StyledText } from '../../../ui/styledText/StyledText';

export type AccordionRow = {
  /**
   * Serves as the React key and as the mark of the open row, so two rows of one list must not
   * share a title.
   */
  title: TextKey;
  /** Its lines may begin with a "<dot>". */
  content: TextKey;
  icon?: ReactNode;
};

type Props<Row> = {
  rows: readonly Row[];
  /** At each press, whether it opens or closes the row. */
  onPress?: (row: Row) => void;
};

/** Rows with a line between them, of which one at most is open. */
export function Accordion<Row extends AccordionRow>({ rows, onPress }: Props<Row>) {
  const [open, setOpen] = useState<TextKey | null>(null);
  return rows.map((row, position) => (
    <Fragment key={row.title}>
      {position > 0 && <Divider height={1} color={color.alto} />}
      <AccordionElement
        row={row}
        isOpen={row.title === open}
        toggle={() => {
          // Has to come before `setOpen`: it animates the next change of layout, which is the one
          // that the new state brings about.
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          // One title is stored, not a set. With the first row open, a press on the second stores
          // the second title, which closes the first in the same render; another press on the
          // second stores null, and all are closed.
          setOpen(row.title === open ? null : row.title);
          onPress?.(row);
        }}
      />
    </Fragment>
  ));
}

type ElementProps = { row: AccordionRow; isOpen: boolean; toggle: () => void };

const AccordionElement = ({ row, isOpen, toggle }: ElementProps) => (
  <View>
    <Touchable onPress={toggle} aria-expanded={isOpen} style={styles.head}>
      {row.icon}
      <StyledText text={translate(row.title)} style={[styles.title, isOpen && font.bold]} />
      <Icon name={chevronOf(isOpen)} size={scale(22)} color={color.greyishBrown} />
    </Touchable>
    {isOpen && (
      // Not a part of the button: a screen reader would read all of it as the button's name.
      <StyledText
        text={translate(row.content)}
        tagStyles={tagStyles}
        style={styles.content}
        onPress={toggle}
        suppressHighlighting
      />
    )}
  </View>
);

/**
 * Closed, the chevron points the way the text runs, so it turns round in a right-to-left language;
 * open, it points down in both.
 */
function chevronOf(isOpen: boolean) {
  if (isOpen) return 'chevron-down';
  return isRTL() ? 'chevron-left' : 'chevron-right';
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    minHeight: scale(48),
    paddingVertical: scale(8),
  },
  title: { flex: 1, ...font.regular, fontSize: scale(15), color: color.mineShaft },
  content: {
    paddingBottom: scale(14),
    ...text.smallParagraph,
    lineHeight: scale(22),
  },
});

/**
 * Makes the "<dot>" of a content line larger and heavier than the text beside it.
 */
const tagStyles = { dot: { ...font.extraBold, fontSize: scale(25) } };
