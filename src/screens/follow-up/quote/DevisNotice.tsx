/*
 * Chooses the notice that goes with a quote's status and puts it under a rule. The status code is
 * tried first against the requests for documents, then against the counter-visit, and what remains
 * gets a plain status text with an optional reason for the rejection. The data comes in through
 * the props, and the one way out is accessToMissingDocs, called by the button for missing
 * documents.
 */
import type { ReactNode } from 'react';
import { translate } from '../../../core/i18n/translate';
import type { DevisDetails } from '../../../core/server/records/quotes';
import { folderStatus } from '../../../core/tables/folders';
import { color } from '../../../core/theme/color';
import * as AmcStatusMapping from '../../../shared/status/AmcStatusMapping';
import { CounterVisitNotice } from '../kit/cards/CounterVisitNotice';
import { MissingDocsButton } from '../kit/cards/MissingDocsButton';
import { Motifs } from '../kit/cards/Motifs';
import { NoticeBox } from '../kit/cards/NoticeBox';
import { StatusText } from '../kit/cards/StatusText';
import { UnderRule } from '../kit/cards/UnderRule';
import { reimbursedDescriptions } from '../kit/rules/reimbursed';
import { asksForDocuments } from '../kit/rules/statusRules';
import { takesDocuments } from './devisRules';

type Props = { detail: DevisDetails; accessToMissingDocs: () => void };

/** What the status means for the member, where there is something to say. */
export const DevisNotice = (props: Props) => <UnderRule>{noticeOf(props)}</UnderRule>;

/**
 * The first match wins: a quote that asks for documents or awaits a counter-visit returns early
 * and gets no StatusText.
 */
function noticeOf(props: Props): ReactNode {
  const { sicknessFile, counterVisitType, lastCorrespondence } = props.detail;
  if (asksForDocuments(sicknessFile.codeStatus)) return <DevisMissingDocsInfo {...props} />;
  if (sicknessFile.codeStatus === folderStatus.againstVisit) {
    return <CounterVisitNotice type={counterVisitType} doctor={lastCorrespondence?.doctor} />;
  }
  // Without a text there is no StatusText either, and a rejection reason would be dropped along
  // with it.
  const text = statusText(props.detail);
  return text && <StatusText text={text} motif={rejectionOf(props.detail)} />;
}

/**
 * Two different fields are read here: mobileStatus tells whether the quote is reimbursed, and
 * codeStatus picks the text in the other cases.
 */
const statusText = ({ sicknessFile }: DevisDetails) =>
  sicknessFile.mobileStatus === folderStatus.reimbursedMobile
    ? reimbursedDescriptions(sicknessFile.paiementType, sicknessFile.beneficiairy)
    : AmcStatusMapping.devisMobileStatusToInfoText(sicknessFile.codeStatus);

function rejectionOf({ sicknessFile, lastCorrespondence }: DevisDetails): string | undefined {
  switch (sicknessFile.codeStatus) {
    case folderStatus.rejectedByEmployer:
      return translate('devis_details_rejected_status_text_description');
    case folderStatus.rejectedByCompagnie:
      // Takes the pattern of the first entry, so with two reasons the second is not shown. A
      // missing correspondence, list or entry gives undefined, and the text then stands without a
      // reason.
      return lastCorrespondence?.correspondanceDetail?.[0]?.pattern;
    default:
      return undefined;
  }
}

/**
 * Unlike rejectionOf, this lists the pattern of every entry. The status has already been checked
 * by noticeOf, so within takesDocuments it is the issuer that decides whether the button appears.
 */
const DevisMissingDocsInfo = ({ detail, accessToMissingDocs }: Props) => (
  <>
    <NoticeBox
      tone="amber"
      sign="i"
      text={translate('devis_deposit_medical_missing_docs_status_info_text')}
    >
      <Motifs
        texts={detail.lastCorrespondence?.correspondanceDetail?.map(({ pattern }) => pattern)}
        tint={color.yellow}
      />
    </NoticeBox>
    {takesDocuments(detail) && (
      <MissingDocsButton title="amc_missing_docs_button_label" onPress={accessToMissingDocs} />
    )}
  </>
);
