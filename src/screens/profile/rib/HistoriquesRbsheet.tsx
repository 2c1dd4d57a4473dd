/*
 * Lists the past requests in a bottom sheet. A null list shows `MissingList`, an empty one a
 * sentence, and a filled one a card for each request. The sheet's content keeps no state here: the
 * list, the loading flag and `load` come from `useRibScreen`, which also opens and closes the
 * sheet through `ref`.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { RibDemande } from '../../../core/server/records/rib';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { MissingList } from '../../../ui/basics/MissingList';
import { BottomSheet, type BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { keyed } from '../../../ui/keyed';
import { DialogTitle } from '../../../ui/layer/Dialog';
import { HistoriquesCard } from './HistoriquesCard';

type Props = {
  ref: Ref<BottomSheetHandle>;
  /** Null until they are loaded. */
  ribDemandes: RibDemande[] | null;
  /**
   * Counts only while the list is null; a reload behind a list already there shows no sign of
   * itself in the sheet.
   */
  isLoading: boolean;
  /**
   * A failed load of the history raises no alert and leaves a null list null, so this is the way
   * to try again.
   */
  load: () => void;
  /**
   * Takes the whole record, since the details page draws from it without loading it anew.
   */
  navigateToRibDetails: (demande: RibDemande) => void;
};

/** All that the member ever asked for, as the servers order it. */
export const HistoriquesRbsheet = ({ ref, ribDemandes, ...props }: Props) => (
  <BottomSheet
    ref={ref}
    height={verticalScale(485)}
    cornerRadius={scale(20)}
    header={
      <View style={styles.header}>
        <DialogTitle style={styles.title}>{translate('rib-history-rbsheet-title')}</DialogTitle>
        <Divider height={1} color={color.alto} />
      </View>
    }
  >
    {!ribDemandes && <MissingList isLoading={props.isLoading} load={props.load} />}
    {ribDemandes?.length === 0 && (
      <Text style={styles.empty}>{translate('rib-history-rbsheet-empty-list')}</Text>
    )}
    {keyed(ribDemandes ?? [], ({ id }) => id).map(([key, demande]) => (
      <HistoriquesCard
        key={key}
        demande={demande}
        onPress={() => props.navigateToRibDetails(demande)}
      />
    ))}
  </BottomSheet>
);

const styles = StyleSheet.create({
  header: { paddingHorizontal: scale(20) },
  title: { paddingVertical: scale(12), ...text.title },
  empty: {
    padding: scale(32),
    textAlign: 'center',
    ...font.medium,
    fontSize: scale(15),
    color: color.grey,
  },
});
