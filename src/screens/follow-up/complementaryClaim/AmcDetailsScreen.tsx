/*
 * Lays out the detail screen of a complementary claim from what useAmcDetails returns. View 1
 * shows the status and facts with the cards that depend on them; view 2 shows the stored documents
 * and, where they can be sent, the requested ones. Both views and the edit dialogs wait for the
 * loaded detail, while the page frame stands from the start. One correction object is shared by
 * the facts, the documents and the dialogs, so a change made in one place shows in the others.
 */
import { DetailDoctorDetail } from '../kit/cards/DetailDoctorDetail';
import { DocumentHelpButton } from '../kit/page/DocumentHelpButton';
import { FolderPage } from '../kit/page/FolderPage';
import { DetailMissedDocsList } from '../kit/requestedDocuments/DetailMissedDocsList';
import { isOfficeVisit } from '../kit/rules/statusRules';
import { AmcDocumentsView } from './AmcDocumentsView';
import { hasServices, takesDocuments } from './amcRules';
import { ConsumptionsView } from './ConsumptionsView';
import { DetailsCard } from './DetailsCard';
import { AmcEditDialogs } from './edit/AmcEditDialogs';
import { type AmcDetailsProps, useAmcDetails } from './useAmcDetails';

/** One complementary claim of the member: where it stands, its documents, and how to correct it. */
export function AmcDetailsScreen(props: AmcDetailsProps) {
  // The names taken out here are used on their own; all that is left, such as the scroller, the
  // dialogs and the download handlers, stays in page.
  const { requests, folder, requested, correction, selectedView, ...page } = useAmcDetails(props);
  const { pending } = requests;
  const { detail, patient } = folder;
  // After a sending, its end screen replaces the whole page. The return has to stay below the hook
  // call, because hooks must run in the same order on each render.
  if (requested.sent) return requested.sent;

  // A download keeps the page in place and puts the wait over it; other pending requests show the
  // wait instead of the content. If both are pending, the download decides, so the content does
  // not vanish while a letter is being fetched.
  const isDownloading = pending.has('letter') || pending.has('document');
  // The doctor card needs an office visit, a fileCorrespondence and a last letter, all three.
  // Sending the requested documents passes the declaration number to requested.ask.
  return (
    <FolderPage
      title="amc_details_top_bar_title"
      view={selectedView}
      onView={page.setSelectedView}
      onBack={page.popToListPec}
      wait={isDownloading ? 'over' : pending.size > 0 ? 'instead' : undefined}
      scroller={page.scroller}
      requests={requests}
      dialogs={
        <>
          {page.dialogs}
          {requested.dialogs}
          {detail && <AmcEditDialogs file={detail.sicknessFile} correction={correction} />}
        </>
      }
    >
      {detail && selectedView === 1 && (
        <>
          <DetailsCard
            detail={detail}
            patient={patient}
            correction={correction}
            downloadCorrespondenceLetter={page.downloadCorrespondenceLetter}
            accessToMissingDocs={page.accessToMissingDocs}
          />
          {isOfficeVisit(detail.sicknessFile.codeStatus, detail.counterVisitType) &&
            detail.fileCorrespondence &&
            detail.lastCorrespondence && (
              <DetailDoctorDetail doctorInfos={detail.lastCorrespondence} />
            )}
          {hasServices(detail.sicknessFile) && <ConsumptionsView detail={detail} />}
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
          <AmcDocumentsView
            file={detail.sicknessFile}
            correction={correction}
            downloadFile={page.downloadFile}
          />
          {takesDocuments(detail) && (
            <DetailMissedDocsList
              {...page.hint}
              uploads={requested.uploads}
              onSendDocsPress={() => requested.ask(detail.sicknessFile.declarationNumber)}
            />
          )}
        </>
      )}
    </FolderPage>
  );
}
