/*
 * Puts one quote on a page with two views, much as the prior approval page does. View 1 has the
 * status card and, depending on the quote, the granted services, the doctor to visit and the help
 * button. View 2 has the documents and, when the quote still takes some, the list for sending
 * them. Sending is a flow of its own, held in `requested`, with its own dialogs and its own
 * closing screen.
 */
import { DetailDoctorDetail } from '../kit/cards/DetailDoctorDetail';
import { DocumentHelpButton } from '../kit/page/DocumentHelpButton';
import { FolderPage } from '../kit/page/FolderPage';
import { DetailMissedDocsList } from '../kit/requestedDocuments/DetailMissedDocsList';
import { isOfficeVisit } from '../kit/rules/statusRules';
import { DevisConsumptionsView } from './DevisConsumptionsView';
import { DevisDetailsCard } from './DevisDetailsCard';
import { DevisDocumentsView } from './DevisDocumentsView';
import { isGranted, takesDocuments } from './devisRules';
import { type DevisDetailsProps, useDevisDetails } from './useDevisDetails';

/** One quote of the member: whether the insurer agrees, what he pays, and its documents. */
export function DevisDetails(props: DevisDetailsProps) {
  // `requested` is kept apart from `page`, since both bring dialogs.
  const { requests, folder, requested, selectedView, ...page } = useDevisDetails(props);
  // `detail` may still be missing here, so both views test it first.
  const { detail, patient } = folder;
  // Once there is something to show for the sent documents, it replaces the whole page. This
  // return has to stay below the hook, because React needs the same hooks to run on each render.
  if (requested.sent) return requested.sent;

  // Both sets of dialogs are mounted whichever view is open. The services depend on the grant and
  // the doctor on an office visit, two separate conditions. Sending passes the declaration number,
  // so that the documents go with this quote.
  return (
    <FolderPage
      title="devis_details_header_subtitle"
      view={selectedView}
      onView={page.setSelectedView}
      onBack={page.popToListPec}
      wait={requests.isLoading ? 'over' : undefined}
      requests={requests}
      dialogs={
        <>
          {page.dialogs}
          {requested.dialogs}
        </>
      }
    >
      {detail && selectedView === 1 && (
        <>
          <DevisDetailsCard
            detail={detail}
            patient={patient}
            downloadCorrespondenceLetter={page.downloadCorrespondenceLetter}
            accessToMissingDocs={page.accessToMissingDocs}
          />
          {isGranted(detail) && <DevisConsumptionsView detail={detail} />}
          {isOfficeVisit(detail.sicknessFile.codeStatus, detail.counterVisitType) && (
            <DetailDoctorDetail doctorInfos={detail.lastCorrespondence} />
          )}
          {detail.claimable && (
            <DocumentHelpButton
              folderNumber={detail.sicknessFile.declarationNumber}
              componentId={props.componentId}
            />
          )}
        </>
      )}
      {detail && selectedView === 2 && (
        <>
          <DevisDocumentsView quote={detail.sicknessFile} downloadFile={page.downloadFile} />
          {takesDocuments(detail) && (
            <DetailMissedDocsList
              uploads={requested.uploads}
              onSendDocsPress={() => requested.ask(detail.sicknessFile.declarationNumber)}
            />
          )}
        </>
      )}
    </FolderPage>
  );
}
