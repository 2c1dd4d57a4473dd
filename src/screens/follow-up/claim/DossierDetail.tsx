/*
 * Draws the page of one claim from what `useDossierDetail` returns, and keeps no state itself.
 * View 1 holds the status, view 2 the documents and, if `takesDocuments` agrees, the uploads. The
 * granted services and the help button depend on the claim and not on the view. All of these wait
 * for `detail`.
 */
import { DocumentHelpButton } from '../kit/page/DocumentHelpButton';
import { FolderPage } from '../kit/page/FolderPage';
import { DetailMissedDocsList } from '../kit/requestedDocuments/DetailMissedDocsList';
import { isGranted, takesDocuments } from './claimRules';
import { DetailList } from './DetailList';
import { DocumentsView } from './DocumentsView';
import { StatusView } from './StatusView';
import { type DossierDetailProps, useDossierDetail } from './useDossierDetail';

/** One claim of the member: where it stands, what was paid, and its documents. */
export function DossierDetail(props: DossierDetailProps) {
  const { requests, folder, requested, selectedView, ...page } = useDossierDetail(props);
  // A pending letter is tested first and gives 'over'; other requests give 'instead'. If both are
  // running, 'over' wins.
  const { pending } = requests;
  const { detail, patient } = folder;
  // Replaces the whole page once there is something to show after sending. It must stay below the
  // hook, which has to run on every render.
  if (requested.sent) return requested.sent;

  return (
    <FolderPage
      title="dossier_detail_navbar_remboursement_maladie"
      view={selectedView}
      onView={page.setSelectedView}
      onBack={page.popToListPec}
      wait={pending.has('letter') ? 'over' : pending.size > 0 ? 'instead' : undefined}
      scroller={page.scroller}
      requests={requests}
      dialogs={
        <>
          {page.dialogs}
          {requested.dialogs}
        </>
      }
    >
      {detail && selectedView === 1 && (
        <StatusView
          detail={detail}
          patient={patient}
          downloadCorrespondenceLetter={page.downloadCorrespondenceLetter}
          accessToMissingDocs={page.accessToMissingDocs}
        />
      )}
      {detail && selectedView === 2 && (
        <DocumentsView
          claim={detail.dossierMaladie}
          downloadFile={page.downloadFile}
          showContent={page.showContent}
        />
      )}
      {detail && selectedView === 2 && takesDocuments(detail) && (
        <DetailMissedDocsList
          uploads={requested.uploads}
          onSendDocsPress={() => requested.ask(detail.dossierMaladie.numeroDeclaration)}
        />
      )}
      {detail && isGranted(detail) && <DetailList detail={detail} />}
      {detail?.claimable && (
        <DocumentHelpButton
          folderNumber={detail.dossierMaladie.numeroDeclaration}
          componentId={props.componentId}
        />
      )}
    </FolderPage>
  );
}
