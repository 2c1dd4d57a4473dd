/*
 * Chooses what to tell the member about a complementary claim: a request for documents first, then
 * a counter visit, then a text for the status, with the reason of a rejection where there is one.
 * The first match ends the search, so the three never appear together. Everything is worked out
 * from the detail passed in.
 */
import type { ReactNode } from 'react';
import { translate } from '../../../core/i18n/translate';
import type { AmcFileDetail } from '../../../core/server/records/complementaryClaims';
import { folderStatus } from '../../../core/tables/folders';
import { mobileStatusToInfoText } from '../../../shared/status/AmcStatusMapping';
import { CounterVisitNotice } from '../kit/cards/CounterVisitNotice';
import { MissingDocsButton } from '../kit/cards/MissingDocsButton';
import { Motifs } from '../kit/cards/Motifs';
import { StatusText } from '../kit/cards/StatusText';
import { UnderRule } from '../kit/cards/UnderRule';
import { reimbursedDescriptions } from '../kit/rules/reimbursed';
import { asksForDocuments } from '../kit/rules/statusRules';
import { requestedOf, takesDocuments } from './amcRules';

type Props = { detail: AmcFileDetail; accessToMissingDocs: () => void };

/** What the status means for the member, where there is something to say. */
export const AmcNotice = (props: Props) => <UnderRule>{noticeOf(props)}</UnderRule>;

function noticeOf(props: Props): ReactNode {
  const { sicknessFile, counterVisitType, lastCorrespondence } = props.detail;
  if (asksForDocuments(sicknessFile.codeStatus)) return <AmcMissingDocsInfo {...props} />;
  if (sicknessFile.codeStatus === folderStatus.againstVisit) {
    return <CounterVisitNotice type={counterVisitType} doctor={lastCorrespondence?.doctor} />;
  }
  // Whether it is paid is read from the mobile status, but the text of the other claims is looked
  // up by codeStatus.
  const text =
    sicknessFile.mobileStatut === folderStatus.reimbursedMobile
      ? reimbursedDescriptions(sicknessFile.paimentType, sicknessFile.beneficiary)
      : mobileStatusToInfoText(sicknessFile.codeStatus);
  // Without a text nothing is shown, and then the reason of a rejection is not looked up either.
  return text && <StatusText text={text} motif={rejectionOf(props.detail)} />;
}

function rejectionOf({ sicknessFile, lastCorrespondence }: AmcFileDetail): string | undefined {
  switch (sicknessFile.codeStatus) {
    case folderStatus.rejectedByEmployer:
      return translate('amc_details_rejected_by_employer_status_motif');
    case folderStatus.rejectedByCompagnie:
      // Only the first reason of the last letter is used. If the letter, its details or the first
      // entry is absent, the result is undefined and the text stands without a reason.
      return lastCorrespondence?.correspondanceDetail?.[0]?.motif;
    default:
      return undefined;
  }
}

/**
 * Unlike the button, the reasons do not depend on takesDocuments, so the member reads what is
 * wanted even where it cannot be sent from here. The list is mapped directly, so requestedOf has
 * to return an array even when nothing was asked.
 */
const AmcMissingDocsInfo = ({ detail, accessToMissingDocs }: Props) => (
  <>
    <StatusText text={translate('amc_details_missing_docs_status_info_text')} />
    <Motifs texts={requestedOf(detail).map(({ motif }) => motif)} />
    {takesDocuments(detail) && (
      <MissingDocsButton title="amc_missing_docs_button_label" onPress={accessToMissingDocs} />
    )}
  </>
);
