/*
 * Picks at most one notice for a claim by its status and wraps it in UnderRule. A status that asks
 * for documents wins, then a counter visit, then a plain text found from the payment or the status
 * codes. Nothing is kept here: the claim comes in as detail, and accessToMissingDocs is only
 * handed down to the button that calls it.
 */
import type { ReactNode } from 'react';
import { translate } from '../../../core/i18n/translate';
import type { DossierMaladieDetail } from '../../../core/server/records/claims';
import { folderStatus } from '../../../core/tables/folders';
import { statusAndCodeToNameMapping } from '../../../shared/status/folderStatusHelpers';
import { CounterVisitNotice } from '../kit/cards/CounterVisitNotice';
import { MissingDocsButton } from '../kit/cards/MissingDocsButton';
import { Motifs } from '../kit/cards/Motifs';
import { NoticeBox } from '../kit/cards/NoticeBox';
import { StatusText } from '../kit/cards/StatusText';
import { UnderRule } from '../kit/cards/UnderRule';
import { reimbursedDescriptions } from '../kit/rules/reimbursed';
import { asksForDocuments } from '../kit/rules/statusRules';
import { takesDocuments } from './claimRules';

type Props = { detail: DossierMaladieDetail; accessToMissingDocs: () => void };

/** What the status means for the member, where there is something to say. */
export const StatusNotice = (props: Props) => <UnderRule>{noticeOf(props)}</UnderRule>;

function noticeOf({ detail, accessToMissingDocs }: Props): ReactNode {
  const { statutCode, statutMobile, typePaiement, beneficiaire } = detail.dossierMaladie;
  if (asksForDocuments(statutCode)) {
    return <MissingDocsNotice detail={detail} accessToMissingDocs={accessToMissingDocs} />;
  }
  // The doctor comes from the last letter, which may be absent. The notice is then still shown,
  // with an undefined doctor.
  if (statutCode === folderStatus.againstVisit) {
    const { counterVisitType, lastCorrespondence } = detail;
    return <CounterVisitNotice type={counterVisitType} doctor={lastCorrespondence?.doctor} />;
  }
  // A reimbursed claim is described by how and to whom it was paid; the others need both the
  // mobile status and the code for the lookup.
  const text =
    statutCode === folderStatus.reimbursed
      ? reimbursedDescriptions(typePaiement, beneficiaire)
      : statusAndCodeToNameMapping(statutMobile, statutCode).mobileStatusMsg;
  return text && <StatusText text={text} />;
}

/**
 * The reasons are listed even where the button is not: a CI_M claim without an emetteur says what
 * is wanted but offers no way to send it.
 */
const MissingDocsNotice = ({ detail, accessToMissingDocs }: Props) => (
  <>
    <NoticeBox tone="amber" text={translate('dossier_details_missing_docs_status_info_text')}>
      <Motifs texts={detail.lastCorrespondence?.correspondanceDetail?.map(({ motif }) => motif)} />
    </NoticeBox>
    {takesDocuments(detail) && (
      <MissingDocsButton title="dossier_missing_docs_button_label" onPress={accessToMissingDocs} />
    )}
  </>
);
