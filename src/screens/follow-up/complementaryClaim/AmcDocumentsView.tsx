/*
 * Splits the documents of a complementary claim into two cards by their numeroDM. The first card
 * takes the correction and can be edited. The second, for documents without a number, is given
 * none and so stays read-only.
 */
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { AmcSicknessFile } from '../../../core/server/records/complementaryClaims';
import { folderStatus } from '../../../core/tables/folders';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import type { OnOpenDocument } from '../kit/cards/DocumentRow';
import { SectionTitle } from '../kit/cards/SectionTitle';
import { AmcDocumentsCard } from './AmcDocumentsCard';
import type { Correction } from './edit/useAmcEdit';

type Props = { file: AmcSicknessFile; correction: Correction; downloadFile: OnOpenDocument };

/** The documents of a complementary claim, and those that were added because the insurer asked. */
export function AmcDocumentsView({ file, correction, downloadFile }: Props) {
  // Taken from the edit, not from the file, so the cards follow what the member changes before
  // saving.
  const { documents } = correction.edit;
  // The comparison is strict: only null marks a complement, and a document whose numeroDM is
  // undefined would be listed in the first card. Both filters have to stay opposites, or a
  // document would show twice or not at all.
  const complements = documents.filter(({ numeroDM }) => numeroDM === null);
  // The second card needs both the status complementReceived and at least one such document, so no
  // empty section appears. The introductory text speaks of editing only while the claim is
  // deposited.
  return (
    <>
      <Text style={styles.description}>
        {translate(
          file.codeStatus === folderStatus.deposited
            ? 'amc_details_documents_edit_description'
            : 'amc_details_documents_normal_description',
        )}
      </Text>
      <AmcDocumentsCard
        title={translate('amc_details_documents_initial_doc')}
        documents={documents.filter(({ numeroDM }) => numeroDM !== null)}
        downloadFile={downloadFile}
        correction={correction}
      />
      {file.codeStatus === folderStatus.complementReceived && complements.length > 0 && (
        <>
          <SectionTitle
            text={translate('amc_details_documents_complement_title')}
            hasSmallCapitals
          />
          <AmcDocumentsCard
            title={translate('amc_details_documents_complement_doc')}
            documents={complements}
            downloadFile={downloadFile}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  description: {
    ...text.note,
    lineHeight: scale(19),
  },
});
