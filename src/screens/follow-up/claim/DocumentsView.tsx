/*
 * Puts the two document lists of a claim on cards of their own, each under a heading. The first
 * card is drawn even when it has no documents, while the second needs at least one entry, or its
 * heading goes too. Both open documents through the same callback.
 */
import { translate } from '../../../core/i18n/translate';
import type { DossierMaladie } from '../../../core/server/records/claims';
import type { OnOpenDocument } from '../kit/cards/DocumentRow';
import { DocumentsCard } from '../kit/cards/DocumentsCard';
import { SectionTitle } from '../kit/cards/SectionTitle';

type Props = {
  /**
   * Just these two lists are needed, so the caller can hand over its whole `dossierMaladie`.
   */
  claim: Pick<DossierMaladie, 'documents' | 'cirDocuments'>;
  downloadFile: OnOpenDocument;
  /** The lists are open when they first show. */
  showContent: boolean;
};

/** The documents of a claim, and those that were added later. */
export const DocumentsView = ({ claim, downloadFile, showContent }: Props) => (
  <>
    <SectionTitle text={translate('dossier_details_document_title')} />
    <DocumentsCard
      title={translate('dossier_details_document_list')}
      documents={claim.documents}
      onOpen={downloadFile}
      startsOpen={showContent}
    />
    {!!claim.cirDocuments?.length && (
      <>
        <SectionTitle text={translate('dossier_details_documents_complement_title')} />
        <DocumentsCard
          title={translate('dossier_details_documents_complement_doc')}
          documents={claim.cirDocuments}
          onOpen={downloadFile}
          startsOpen={showContent}
        />
      </>
    )}
  </>
);
