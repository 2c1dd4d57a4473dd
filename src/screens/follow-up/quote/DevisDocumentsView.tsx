/*
 * Shows the documents of a quote in one card and, if there are any, the complementary ones in a
 * second card under its own title. Both lists open their documents through the same
 * `downloadFile`.
 */
import { translate } from '../../../core/i18n/translate';
import type { DevisSicknessFile } from '../../../core/server/records/quotes';
import type { OnOpenDocument } from '../kit/cards/DocumentRow';
import { DocumentsCard } from '../kit/cards/DocumentsCard';
import { SectionTitle } from '../kit/cards/SectionTitle';

type Props = {
  /**
   * Only the two lists are needed, so the view does not depend on the rest of the quote. `!!`
   * turns the length into a boolean: a bare 0 would be rendered as text, which React Native does
   * not allow outside a Text.
   */
  quote: Pick<DevisSicknessFile, 'documents' | 'cirDocuments'>;
  downloadFile: OnOpenDocument;
};

/** The documents of a quote, and those that were added later. */
export const DevisDocumentsView = ({ quote, downloadFile }: Props) => (
  <>
    <SectionTitle text={translate('devis_details_document_title')} hasSmallCapitals />
    <DocumentsCard
      title={translate('devis_details_document_list')}
      documents={quote.documents}
      onOpen={downloadFile}
    />
    {!!quote.cirDocuments?.length && (
      <>
        <SectionTitle text={translate('amc_details_documents_complement_title')} hasSmallCapitals />
        <DocumentsCard
          title={translate('amc_details_documents_complement_doc')}
          documents={quote.cirDocuments}
          onOpen={downloadFile}
        />
      </>
    )}
  </>
);
