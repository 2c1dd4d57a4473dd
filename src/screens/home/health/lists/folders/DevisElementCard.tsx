/*
 * Draws one claim or quote as a card, turning the raw fields of the folder into titles, captions,
 * colours and amounts. Two codes steer it: `statutMobile` decides the colour, the name of the
 * state and what stands below the values, while `statutCode` only picks the caption of the date.
 * Presses hand the whole folder back to the list, which decides what opens.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { dirhams } from '../../../../../core/i18n/money';
import { type TextKey, translate } from '../../../../../core/i18n/translate';
import type { CareNature, FolderSummary } from '../../../../../core/server/records/folders';
import { entryOf } from '../../../../../core/tables/entryOf';
import { amcNature, folderStatus } from '../../../../../core/tables/folders';
import { text } from '../../../../../core/theme/texts';
import * as folderStatusHelpers from '../../../../../shared/status/folderStatusHelpers';
import { sliceName } from '../../../../../ui/basics/shortNames';
import { type Identified, partIds } from '../../../../../ui/partIds';
import { FolderCard } from '../FolderCard';
import { PaidAmount } from '../PaidAmount';

type Props = Identified & {
  /**
   * `memo` compares this by reference: a folder changed in place would keep its old card, so new
   * content has to come as a new object.
   */
  data: FolderSummary;
  /** These two stay the same: else every card is drawn again whenever the list moves on. */
  showFolderDetails: (folder: FolderSummary) => void;
  showActions: (folder: FolderSummary) => void;
};

/**
 * The title when a folder has no pathology, an empty one included. The type demands a text for
 * every `CareNature`; a value outside the table falls back to the optical one, so 'DENTAIRE' gives
 * "Dentaire" and 'AUTRE' gives "Optique".
 */
const natures: Record<CareNature, TextKey> = {
  [amcNature.apiOptical]: 'devis_deposit_optical',
  [amcNature.apiDental]: 'devis_deposit_dental',
  [amcNature.apiMedical]: 'devis_deposit_medical',
};

/** The day that a folder in one of these states shows is that of its registration. */
const registered: FolderSummary['statutCode'][] = [
  folderStatus.beingProcessed,
  folderStatus.rejectedByEmployer,
];

/** A claim or a quote. */
export const DevisElementCard = memo((props: Props) => {
  const { data, showFolderDetails, showActions, accessibilityLabel } = props;
  const { statutMobile } = data;
  // Builds the test ids from the label of the list: 'devis_listing' and '_doctor' make
  // 'devis_listing_doctor'.
  const idOf = partIds(accessibilityLabel);
  // Taken once for both the name of the state and the paid amount, so that the two match.
  const statusColor = folderStatusHelpers.colorStatus(statutMobile);
  // Below the values stands either the amount, the server's wording of the state, or nothing. With
  // 200 in fees and 120.5 paid, a reimbursed folder shows "120.5 DH / 200 DH"; a missing amount
  // shows as "-". Granted and rejected folders get neither. `settled` and `styles` may be declared
  // further down because they are read only when a card is drawn, after the module has loaded.
  return (
    <FolderCard
      onPress={() => showFolderDetails(data)}
      onMore={() => showActions(data)}
      testID={idOf('_element_card')}
      title={{
        text:
          data.pathologie || translate(entryOf(natures, data.nature) ?? 'devis_deposit_optical'),
        testID: idOf('_pathology'),
      }}
      doctor={{ text: data.medecin, testID: idOf('_doctor') }}
      status={{
        text: folderStatusHelpers.mobileStatusCodeToNameMapping(statutMobile),
        color: statusColor,
        testID: idOf('_status'),
      }}
      date={{
        caption: registered.includes(data.statutCode)
          ? 'devis_details_registration_date_in'
          : 'repayement_missing_docs_received_in',
        text: data.dateReception,
        testID: idOf('_calendar_date'),
      }}
      values={[
        {
          label: 'pec_beneficiary',
          text: sliceName(data.malade ?? '', 10),
          testID: idOf('_beneficiary'),
        },
        { label: 'pec_ref_number', text: data.numeroDeclaration, testID: idOf('_ref_number') },
        {
          label: 'dossier_detail_engaged_fees',
          text: dirhams(data.frais),
          testID: idOf('_engaged_fees'),
        },
      ]}
    >
      {statutMobile === folderStatus.reimbursedMobile && (
        <PaidAmount paid={data.decompte} of={data.frais} color={statusColor} />
      )}
      {!settled.includes(statutMobile) && <Text style={styles.label}>{data.statut}</Text>}
    </FolderCard>
  );
});

/** Their name says it all, or is followed by the amount. */
const settled: FolderSummary['statutMobile'][] = [
  folderStatus.grantedMobile,
  folderStatus.rejectedMobile,
  folderStatus.reimbursedMobile,
];

const styles = StyleSheet.create({
  label: text.remark,
});
