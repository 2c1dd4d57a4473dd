/*
 * Turns the summary of a prior approval into the texts, colours and actions of a FolderCard. The
 * raw status is first mapped to a group, which gives the name, the colour and the choice between
 * amount and wording. The badge for missing documents goes by the raw status instead. The card is
 * memoized, so it is drawn again only when one of its props changes identity.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsTags } from '../../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../../core/analytics/fireTag';
import { translate } from '../../../../../core/i18n/translate';
import type { PecSummary } from '../../../../../core/server/records/pec';
import { pecStatus } from '../../../../../core/tables/folders';
import { color } from '../../../../../core/theme/color';
import { font } from '../../../../../core/theme/fonts';
import { text } from '../../../../../core/theme/texts';
import { scale } from '../../../../../core/theme/windowDimensions';
import * as pecStatusHelpers from '../../../../../shared/status/pecStatusHelpers';
import { sliceName } from '../../../../../ui/basics/shortNames';
import { Touchable } from '../../../../../ui/buttons/Touchable';
import { Icon } from '../../../../../ui/icon/Icon';
import { type Identified, partIds } from '../../../../../ui/partIds';
import { FolderCard } from '../FolderCard';
import { PaidAmount } from '../PaidAmount';

/**
 * Every action gets the whole summary, so the list can pass one function for all cards and need
 * not make one per row.
 */
type Action = (approval: PecSummary) => void;

type Props = Identified & {
  /**
   * Compared by reference: a changed record must come as a new object, or the card keeps showing
   * the old one.
   */
  data: PecSummary;
  /** These stay the same: else every card is drawn again whenever the list moves on. */
  showFolderDetails: Action;
  /**
   * For the dots in the corner of the card.
   */
  showActions: Action;
  /**
   * For the badge alone, which bypasses showFolderDetails.
   */
  navigateToMissingDocsPage: Action;
};

/** A prior approval. */
export const PecElementCard = memo((props: Props) => {
  const { data, accessibilityLabel } = props;
  // Puts the card's own label before each suffix: pecElementCard_0 and _status give
  // pecElementCard_0_status. The tests find the parts by these names.
  const idOf = partIds(accessibilityLabel);
  // Several raw statuses can share a group: '2' and the unknown '11' are both shown as "En cours".
  // Whatever depends on one exact status, like the badge, has to compare data.statut.
  const group = pecStatusHelpers.mobileStatusMapping(data.statut);
  // Taken from the group too, so the bar, the name of the status and the paid amount have one
  // colour.
  const statusColor = pecStatusHelpers.colorStatus(group);
  // A granted request, such as status '5', shows what is paid of how much; any other shows
  // etatLibelle, empty if that is missing. The beneficiary falls back to '' so that sliceName
  // receives a string, and is cut to 10 characters to fit its column beside the badge.
  return (
    <FolderCard
      onPress={() => {
        // Fired for a press on the card only; the dots and the badge send no tag from here.
        fireTag(AnalyticsTags.pecDetail);
        props.showFolderDetails(data);
      }}
      onMore={() => props.showActions(data)}
      testID={accessibilityLabel}
      title={{ text: data.libelleTypePrestataire, testID: idOf('_prestataire') }}
      doctor={{ text: data.medecin, testID: idOf('_doctor') }}
      status={{
        text: pecStatusHelpers.mobileStatusCodeToNameMapping(group),
        color: statusColor,
        testID: idOf('_status'),
      }}
      date={{
        caption: 'pec_detail_demande_date_key',
        text: data.dateSaisie,
        testID: idOf('_calendar_date'),
      }}
      values={[
        {
          label: 'pec_beneficiary',
          text: sliceName(data.nomBeneficiaire ?? '', 10),
          testID: idOf('_beneficiary'),
        },
        { label: 'pec_ref_number', text: data.numeroDeclaration, testID: idOf('_ref_number') },
      ]}
      badge={
        data.statut === pecStatus.missingDocs && (
          <MissingDocsBadge
            onPress={() => props.navigateToMissingDocsPage(data)}
            testID={idOf('_missing_docs')}
          />
        )
      }
    >
      {group === pecStatus.grantedMobile ? (
        <PaidAmount
          paid={data.montantAccorde}
          of={data.montantEnregiste}
          color={statusColor}
          testID={idOf('_amount')}
        />
      ) : (
        <Text style={styles.label} testID={idOf('_libelle')}>
          {data.etatLibelle}
        </Text>
      )}
    </FolderCard>
  );
});

/** The insurer waits for documents. */
const MissingDocsBadge = ({ onPress, testID }: { onPress: () => void; testID?: string }) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={translate('pec_status_missing_docs_upload')}
    style={styles.badge}
    testID={testID}
  >
    <Icon name="clipboard-pulse-outline" size={scale(30)} color={color.forestGreen} />
    <View style={styles.disc}>
      <Text allowFontScaling={false} style={styles.mark}>
        !
      </Text>
    </View>
  </Touchable>
);

/**
 * The disc is 16 wide with a radius of 8, so it is round. It starts 9 from the corner while the
 * icon starts at 14, and so overlaps the icon's upper end. Its size is fixed, which is why the
 * mark inside does not grow with the font size of the system.
 */
const styles = StyleSheet.create({
  label: text.remark,
  badge: { padding: scale(14) },
  disc: {
    position: 'absolute',
    top: scale(9),
    end: scale(9),
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(16),
    height: scale(16),
    borderRadius: scale(8),
    backgroundColor: color.buttercup,
  },
  mark: { ...font.bold, fontSize: scale(12), color: color.white },
});
