import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { EmptySearch } from '../../../assets/errors/EmptySearch';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { BottomSheet, type BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { DialogTitle } from '../../../ui/layer/Dialog';

type Props = {
  ref: Ref<BottomSheetHandle>;
  height: number;
  title: string;
  /** Where was searched. */
  place: string;
  count: number;
  /** Takes the place of the rows when there is none. */
  emptyText: string;
  /** The rows. */
  children: ReactNode;
  /** Stays in sight below the rows. */
  footer?: ReactNode;
};

/** What a search found: a quarter of the sheet at first, then all of it. */
export const ResultsSheet = ({ title, place, count, emptyText, children, ...sheet }: Props) => (
  <BottomSheet
    {...sheet}
    firstHeight={(sheet.height * scale(24)) / 100}
    header={
      <View style={styles.head}>
        <DialogTitle style={styles.title}>{title}</DialogTitle>
        <View style={styles.line}>
          <Text style={styles.place}>{place}</Text>
          <Text style={styles.count}>{countText(count)}</Text>
        </View>
        <Divider height={1} color={color.alto} />
      </View>
    }
  >
    {count > 0 ? (
      <View style={styles.rows}>{children}</View>
    ) : (
      <View style={styles.empty}>
        <EmptySearch width={37} height={37} />
        <Text style={styles.emptyText}>{emptyText}</Text>
      </View>
    )}
  </BottomSheet>
);

function countText(count: number): string {
  if (count > 1)
    return translate('pharmacies_redisign_rbsheet_pharmacies_list_lenght_founded', count);
  if (count === 1) {
    return translate('pharmacies_redisign_rbsheet_pharmacies_list_lenght_founded_one', count);
  }
  return translate('pharmacies_redisign_rbsheet_pharmacies_list_lenght_founded_not_found');
}

const styles = StyleSheet.create({
  head: { gap: scale(6), paddingHorizontal: scale(20) },
  title: { ...font.bold, fontSize: scale(17), color: color.mineShaft },
  line: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: scale(8) },
  place: { ...font.medium, fontSize: scale(14), color: color.grey },
  count: {
    ...font.semiBold,
    fontSize: scale(14),
    // Of the style alone: a screen reader may spell what is written in capitals.
    textTransform: 'uppercase',
    color: color.forestGreen,
  },
  rows: { paddingBottom: scale(20) },
  empty: { alignItems: 'center', gap: scale(16), padding: scale(32) },
  emptyText: {
    textAlign: 'center',
    ...font.medium,
    fontSize: scale(15),
    lineHeight: scale(22),
    color: color.greyishBrown,
  },
});
