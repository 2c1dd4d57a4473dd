/*
 * Lays out what the large and the compact header have in common: a small heading, the title of the
 * selected status and a row of statuses that scrolls sideways. It leaves the look of each status
 * to `children`, called for each entry of `look.statuses`. The two variants differ in the height,
 * title size and id that they pass, and in what that function returns.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { footRoom } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { partIds } from '../../../../ui/partIds';
import type { ListLook, StatusChoice } from './ListLook';

export type HeaderProps<Status extends string> = {
  look: ListLook<Status>;
  selectedStatus: Status;
  /** Also called for the status that is selected already. */
  onSelect: (choice: StatusChoice<Status>) => void;
};

type Props<Status extends string> = Pick<HeaderProps<Status>, 'look' | 'selectedStatus'> & {
  /** In units of the design, like the size of the title. */
  height: number;
  /**
   * Also gives the line height, 1.15 times as much: a size of 20 makes 23 before scaling.
   */
  titleSize: number;
  id?: string;
  /** What stands for a status in the row below the title. */
  children: (choice: StatusChoice<Status>) => ReactNode;
};

/** Names the list after the status that it shows, over a row with all of them. */
export function ListHeader<Status extends string>(props: Props<Status>) {
  // `children` goes straight to `map`, so the element that it returns needs a key.
  const { look, selectedStatus, height, titleSize, id } = props;
  // Added to the minimum height and set as padding too, so the content keeps its full room below
  // the inset. With a scaled height of 100 and an inset of 40, the header is at least 140 high and
  // its content starts at 40.
  const { top } = useSafeAreaInsets();
  const idOf = partIds(id);
  // Undefined if no entry has the selected status; the title then has no text.
  const chosen = look.statuses.find(({ status }) => status === selectedStatus);
  return (
    <View style={[styles.header, { minHeight: scale(height) + top, paddingTop: top }]}>
      <View>
        <Text style={styles.heading}>{translate(look.heading)}</Text>
        <Text
          role="heading"
          style={[
            styles.title,
            { fontSize: scale(titleSize), lineHeight: scale(titleSize * 1.15) },
          ]}
          testID={idOf('_title')}
        >
          {chosen && translate(chosen.title)}
        </Text>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        style={styles.row}
        contentContainerStyle={styles.statuses}
        testID={idOf('_horizontal_scroll_top_bar')}
      >
        {look.statuses.map(props.children)}
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow: 1` on the content spreads a few statuses over the whole width, while more than fit
 * run on and scroll.
 */
const styles = StyleSheet.create({
  header: { justifyContent: 'space-evenly', backgroundColor: color.forestGreen },
  heading: {
    paddingHorizontal: scale(16),
    ...font.regular,
    fontSize: scale(15),
    color: color.roseWhite,
  },
  title: {
    paddingHorizontal: scale(16),
    ...font.bold,
    textTransform: 'uppercase',
    color: color.roseWhite,
  },
  row: { flexGrow: 0, marginBottom: footRoom.marginBottom },
  statuses: {
    paddingBottom: footRoom.paddingBottom,
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: scale(8),
    paddingHorizontal: scale(16),
  },
});
