/*
 * Fills the place of a list without folders with a drawing and a text, which depends on whether a
 * filter is in force.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { dates } from '../../../../core/tables/dates';
import { folderStatus } from '../../../../core/tables/folders';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import type { ListLook } from './ListLook';
import type { ListFilter } from './useFolderList';

type Props<Status extends string> = {
  look: ListLook<Status>;
  filter: ListFilter<Status>;
};

export function EmptyList<Status extends string>({ look, filter }: Props<Status>) {
  const { status, period, beneficiary } = filter;
  // One filter away from its default is enough. With all three at their defaults this is false and
  // `emptyTexts[0]` shows; once a beneficiary is chosen, even with every status and period, it is
  // true and `emptyTexts[1]` shows.
  const isFiltered = status !== folderStatus.allMobile || period !== dates.all || beneficiary !== 0;
  return (
    <View style={styles.block}>
      <look.EmptyDrawing status={status} />
      <Text style={styles.text}>{translate(look.emptyTexts[isFiltered ? 1 : 0])}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(16),
    minHeight: scale(250),
    paddingHorizontal: scale(32),
  },
  text: {
    ...font.bold,
    fontSize: scale(20),
    textAlign: 'center',
    color: color.grey,
  },
});
