/*
 * Fits the shared page for missing documents to claims. The rules map the claim's detail to a card
 * and a list of documents, limit the picking and name the files; the component supplies a labelled
 * card, its own texts and its own error popup for a failed sending. MissingDocsPage uses that
 * popup only once the folder is loaded, so a failed load still gets the usual alert.
 */
import { SadEmoji } from '../../../assets/popups/SadEmoji';
import { isSessionExpired } from '../../../core/errors/errorApiHelper';
import { translate } from '../../../core/i18n/translate';
import { pop } from '../../../core/navigation/navigate';
import { fetchData } from '../../../core/server/fetchData';
import { color } from '../../../core/theme/color';
import { OperationModalTypes } from '../../../core/uploads/OperationModalTypes';
import { ErrorApiModal, type ErrorApiModalProps } from '../../../ui/errors/ErrorApiModal';
import { LSModal } from '../../../ui/popups/LSModal';
import { MissingDocsPage } from './MissingDocsPage';
import { makeName } from './makeName';
import { PecInfoCard, type PecInfoCardProps } from './PecInfoCard';
import { askedFor, type MissingDocsProps, type MissingDocsRules } from './useMissingDocs';

/**
 * Made once, outside the component, as nothing in it depends on props. Its rename keeps the first
 * ten and the last four characters: "photo_of_prescription.jpg" becomes "photo_of_p.jpg".
 */
const rules: MissingDocsRules = {
  async getDetail(number) {
    // Called without a folder type, unlike the prior approval, and the answer has another shape:
    // the list stands beside the folder, not inside a last correspondence.
    const { data } = await fetchData.getDetail(number);
    const { dossierMaladie, correspondanceDossiers } = data;
    // Each document is marked here, since askedFor keeps only the motif: "Ordonnance" becomes {
    // motif: "Ordonnance", obligatoire: "O" }. A null list throws before the folder is built.
    return {
      documents: askedFor(correspondanceDossiers).map(({ motif }) => ({ motif, obligatoire: 'O' })),
      folder: {
        doctorName: dossierMaladie.medecin,
        doctorSpecialite: dossierMaladie.pathologie,
        benificiaire: dossierMaladie.malade,
        reference: dossierMaladie.numeroDeclaration,
        dateDemande: dossierMaladie.dateReception,
      },
    };
  },
  upload: { allowsSeveral: false, rename: makeName },
  // A file still on its way has no id yet and does not hold the member back. MissingDocsPage looks
  // at the same ids to swap the back arrow for the cancel icon.
  holdsBack: ({ fileIds }) => fileIds.length > 0,
};

/** The documents that a claim lacks. */
export const RepayementMissingDocsScreen = (props: MissingDocsProps) => (
  <MissingDocsPage
    {...props}
    rules={rules}
    Card={InfoCard}
    backText="pec_missing_docs_pop_text"
    idleColor={color.mineShaft}
    giveUpText="remote_config_cancel_button"
    retries={[OperationModalTypes.fileUploadError, OperationModalTypes.fileDeleteError]}
    SendingError={SubmissionError}
    submitButton={() => pop(props.componentId)}
  />
);

/**
 * Defined at module level so that it stays the same component between renders; one created inside
 * the screen would be mounted anew each time.
 */
const InfoCard = (props: PecInfoCardProps) => (
  <PecInfoCard {...props} dateLabel={translate('repayement_missing_docs_received_in')} />
);

/** "Envoyer" stays at hand: both buttons only close it. */
function SubmissionError(props: ErrorApiModalProps) {
  // Without a session each new try would fail.
  if (isSessionExpired(props.errorApiResponse)) return <ErrorApiModal {...props} />;
  return (
    <LSModal
      showModal={props.show}
      iconName={SadEmoji}
      title={translate('pec_missing_docs_submited_error_title')}
      infoText={translate('pec_missing_docs_submited_error_text')}
      firstButton={translate('registration_cancel_datepicker')}
      firstButtonFunction={props.callback}
      firstButtonColor={color.emperor}
      secondButton={translate('retry')}
      secondButtonFunction={props.callback}
      secondButtonColor={color.darkPastelGreen}
    />
  );
}
