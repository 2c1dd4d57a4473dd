import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { ResultsHead } from '../../../shared/map/ResultsHead';
import { Divider } from '../../../ui/basics/Divider';
import { NoResult } from '../../../ui/basics/NoResult';
import { Rows } from '../../../ui/basics/Rows';
import { BottomSheet, type BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';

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
  children: readonly ReactNode[];
  /** Stays in sight below the rows. */
  footer?: ReactNode;
};

/** What a search found: a quarter of the sheet at first, or enough to read why it is empty; then all. */
export const ResultsSheet = ({ title, place, count, emptyText, children, ...sheet }: Props) => (
  <BottomSheet
    {...sheet}
    firstHeight={count > 0 ? (sheet.height * scale(24)) / 100 : emptyHeight}
    header={
      <View style={styles.head}>
        <ResultsHead title={title} place={place} count={countText(count)} />
        <Divider height={1} color={color.alto} />
      </View>
    }
  >
    {count > 0 ? (
      <View style={styles.rows}>
        <Rows>{children}</Rows>
      </View>
    ) : (
      <NoResult text={emptyText} size={37} style={styles.empty} />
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

/** The magnifier and three lines of text are in sight. */
const emptyHeight = scale(240);

const styles = StyleSheet.create({
  head: { paddingHorizontal: scale(20) },
  empty: { paddingVertical: scale(12) },
  rows: { paddingBottom: scale(20) },
});
