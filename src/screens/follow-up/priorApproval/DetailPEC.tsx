/*
 * Puts one prior approval on a page with two tabs. The hook supplies the loaded folder, the chosen
 * view and the actions, and this component only passes them down. Neither view is drawn until
 * there is a `detail`.
 */
import { FolderPage } from '../kit/page/FolderPage';
import { BenefitView } from './BenefitView';
import { DocumentsList } from './DocumentsList';
import { type DetailPECProps, useDetailPEC } from './useDetailPEC';

/** One prior approval of the member: where it stands, what was asked for, and its documents. */
export function DetailPEC(props: DetailPECProps) {
  // `page` keeps what is left of the hook's result: the dialogs, the navigation and the downloads.
  const { requests, folder, selectedView, ...page } = useDetailPEC(props);
  const { detail, patient } = folder;
  // View 1 is the benefit and view 2 the documents, in the order of the labels in `tabs`; keep
  // both in step.
  return (
    <FolderPage
      title="pec_detail_navbar_desc_title"
      tabs={['pec_detail_navbar_benefit_button', 'pec_detail_navbar_document_button']}
      view={selectedView}
      onView={page.setSelectedView}
      onBack={page.popToListPec}
      wait={requests.isLoading ? 'instead' : undefined}
      requests={requests}
      dialogs={page.dialogs}
    >
      {detail && selectedView === 1 && (
        <BenefitView
          data={detail}
          patient={patient}
          montantAccorde={props.data?.montantAccorde}
          componentId={props.componentId}
          navigateToMissingDocsPage={page.navigateToMissingDocsPage}
          navigateToCancelPec={() => page.onCancelPecPress(detail)}
          downloadCorrespondenceLetter={page.downloadCorrespondenceLetter}
        />
      )}
      {detail && selectedView === 2 && (
        <DocumentsList data={detail} downloadFile={page.downloadFile} />
      )}
    </FolderPage>
  );
}
