/*
 * Draws the large variant of the list header. `ListHeader` arranges the title and the row, and
 * each status becomes a round button with its name below. A tap passes the whole choice to
 * `onSelect`, and the circle looks selected only once `selectedStatus` comes back with its status.
 */
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { partIds } from '../../../../ui/partIds';
import { type HeaderProps, ListHeader } from './ListHeader';
import type { StatusChoice } from './ListLook';

/** Opens a list and scrolls away with it. */
export const StatusHeader = <Status extends string>(props: HeaderProps<Status>) => (
  <ListHeader {...props} height={props.look.sizes.large} titleSize={26} id={props.look.ids?.large}>
    {(choice) => <StatusCircle key={choice.status} choice={choice} {...props} />}
  </ListHeader>
);

type CircleProps<Status extends string> = HeaderProps<Status> & { choice: StatusChoice<Status> };

function StatusCircle<Status extends string>(props: CircleProps<Status>) {
  const { choice, look, selectedStatus, onSelect } = props;
  // Without suffixes the name below the circle gets no test id.
  const { status, suffixes } = choice;
  const isSelected = status === selectedStatus;
  // Serves as the label of the button and as the text below it. That text is hidden from screen
  // readers, which would else read the name twice.
  const name = look.nameOf(status);
  // Width and height are the same and the radius is half of them, which makes the circle: a size
  // of 60 gets a radius of 30.
  const size = scale(look.sizes.circle);
  return (
    <View style={styles.status}>
      <Touchable
        accessibilityRole="radio"
        aria-checked={isSelected}
        accessibilityLabel={name}
        onPress={() => onSelect(choice)}
        style={[
          styles.circle,
          { width: size, height: size, borderRadius: size / 2 },
          isSelected ? styles.selected : look.unselected[0],
        ]}
      >
        <look.Drawing status={status} isSelected={isSelected} />
      </Touchable>
      <Text
        aria-hidden
        style={[styles.name, isSelected && styles.selectedName]}
        testID={suffixes && partIds(look.ids?.large)(suffixes[0])}
      >
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  status: { alignItems: 'center', gap: scale(8) },
  circle: { alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: color.white },
  name: { ...font.semiBold, fontSize: scale(13), color: color.deYork },
  selectedName: { color: color.white },
});
