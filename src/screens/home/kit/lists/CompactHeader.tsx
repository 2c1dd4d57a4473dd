/*
 * Draws the small variant of the list header. `ListHeader` lays out the title and the row, and
 * calls back for each status to get its chip. Header and chips receive the same props, so a chip
 * finds out by itself whether it is selected and reports a tap through `onSelect`.
 */
import { StyleSheet, Text } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { partIds } from '../../../../ui/partIds';
import { type HeaderProps, ListHeader } from './ListHeader';
import type { StatusChoice } from './ListLook';

/** Stays over a list whose large header has scrolled away. */
export const CompactHeader = <Status extends string>(props: HeaderProps<Status>) => (
  <ListHeader
    {...props}
    height={props.look.sizes.compact}
    titleSize={20}
    id={props.look.ids?.compact}
  >
    {(choice) => <StickyStatus key={choice.status} choice={choice} {...props} />}
  </ListHeader>
);

type ChipProps<Status extends string> = HeaderProps<Status> & { choice: StatusChoice<Status> };

function StickyStatus<Status extends string>(props: ChipProps<Status>) {
  const { choice, look, selectedStatus, onSelect } = props;
  const { status, suffixes } = choice;
  const isSelected = status === selectedStatus;
  // Undefined for a status without suffixes. The text inside the chip derives its own id from this
  // one, with an ending that changes with the selection.
  const id = suffixes && partIds(look.ids?.compact)(suffixes[1]);
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onSelect(choice)}
      style={[
        styles.chip,
        { minWidth: scale(look.sizes.chip) },
        isSelected ? styles.selected : look.unselected[1],
      ]}
      testID={id}
    >
      <Text
        style={[styles.name, { color: isSelected ? look.chipColorOf(status) : color.deYork }]}
        testID={partIds(id)(isSelected ? '_selected' : '_unselected')}
      >
        {look.nameOf(status)}
      </Text>
    </Touchable>
  );
}

/**
 * The border has its width even while it is transparent, so a chip doesn't change its size when
 * the border gets a colour.
 */
const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scale(26),
    paddingHorizontal: scale(4),
    borderWidth: 1,
    borderColor: color.transparent,
    borderRadius: scale(6),
  },
  selected: { backgroundColor: color.white, borderColor: color.white },
  name: { ...font.semiBold, fontSize: scale(12) },
});
