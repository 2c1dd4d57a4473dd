/*
 * Shows a foldable list of stored documents, followed by the files the member has added but not
 * yet saved. Whether anything can be changed depends on the optional correction: without it the
 * card is read-only. With it, the added files and the save button appear, and during editing also
 * the crosses, the add button and the error for an empty list. Removing and adding go through the
 * correction, so the card holds no list of its own.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { AmcDocument } from '../../../core/server/records/complementaryClaims';
import { scale } from '../../../core/theme/windowDimensions';
import type { UploadFileItem } from '../../../core/uploads/records';
import { progressOf } from '../../../core/uploads/uploadRules';
import { dashed } from '../../../ui/buttons/dashed';
import { LHStyledButton } from '../../../ui/buttons/LHStyledButton';
import { RemoveButton } from '../../../ui/documents/rows/RemoveButton';
import { LHFolderItem } from '../../../ui/documents/uploadCard/LHFolderItem';
import { LHProgessBar } from '../../../ui/documents/uploadCard/LHProgessBar';
import { ErrorLine } from '../../../ui/inputs/parts/ErrorLine';
import { keyed } from '../../../ui/keyed';
import { DocumentRow, DocumentTitle, type OnOpenDocument } from '../kit/cards/DocumentRow';
import { Foldable } from '../kit/cards/Foldable';
import { Rule } from '../kit/cards/Rule';
import { SaveButton } from './edit/SaveButton';
import type { Correction } from './edit/useAmcEdit';

type Props = {
  title: string;
  /**
   * May be only a part of the claim's documents: the view splits them over two cards.
   */
  documents: AmcDocument[];
  downloadFile: OnOpenDocument;
  /** Of the documents that the member may change: what he adds stands under them. */
  correction?: Correction;
};

/** Stored documents. Closed, the card says how many there are. */
export function AmcDocumentsCard({ title, documents, downloadFile, correction }: Props) {
  // The added files of all slots in one flat list; without a correction it is empty, and the count
  // in the title is that of the stored documents alone.
  const files = correction?.uploads.slots.flatMap((slot) => slot.files) ?? [];
  // Added files are numbered on from the stored ones: with 3 stored and 2 added, the closed title
  // ends in (5) and the first added file has position 3. The rows need the card to be open, but
  // the error line and the add button depend on editing alone. The error counts edit.documents,
  // the whole list, not just the part given to this card.
  return (
    <>
      <Foldable
        title={title}
        closedTitle={`${title} (${documents.length + files.length})`}
        whenOpen="down"
      >
        {(isOpen) => (
          <>
            <Rule />
            {isOpen &&
              keyed(documents, ({ id }) => id).map(([key, document], position) => (
                <Fragment key={key}>
                  <DocumentRow document={document} position={position} onOpen={downloadFile}>
                    {correction?.isEditing && (
                      <RemoveStored
                        document={document}
                        position={position}
                        correction={correction}
                      />
                    )}
                  </DocumentRow>
                  <Rule />
                </Fragment>
              ))}
            {isOpen &&
              correction &&
              files.map((file, position) => (
                <View key={file.key}>
                  <DocumentTitle position={documents.length + position} />
                  <AddedFile file={file} correction={correction} />
                </View>
              ))}
            {correction?.isEditing && correction.edit.documents.length + files.length === 0 && (
              <ErrorLine text={translate('input_error_is_empty')} style={styles.missing} />
            )}
            {correction?.isEditing && <AddButton correction={correction} />}
          </>
        )}
      </Foldable>
      {correction && <SaveButton correction={correction} />}
    </>
  );
}

type RemoveProps = { document: AmcDocument; position: number; correction: Correction };

const RemoveStored = ({ document, position, correction }: RemoveProps) => {
  // A document without a name is called by its place. Positions start at 0, so the first one gets
  // the number 1.
  const name =
    document.nomDocument || translate('dossier_documents_update_document_title', position + 1);
  // Pressing only asks. The same name goes to the button and to the question, so the member sees
  // which document is meant.
  return <RemoveButton fileName={name} onPress={() => correction.askToDelete(document, name)} />;
};

type AddedProps = { file: UploadFileItem; correction: Correction };

/**
 * Any state other than uploaded is shown as a progress bar. In both forms the cancel handler is
 * askToRemove of the uploads, not askToDelete, which is for stored documents.
 */
const AddedFile = ({ file, correction: { uploads, isEditing } }: AddedProps) =>
  file.state === 'uploaded' ? (
    // It hides its cross when it is told that it is being edited.
    <LHFolderItem file={file} isEditing={!isEditing} onPressCancel={uploads.askToRemove} />
  ) : (
    <LHProgessBar file={file} value={progressOf(file)} onPressCancel={uploads.askToRemove} />
  );

/**
 * Works on the same uploads object from which the card reads its added files, so both stay in
 * step.
 */
const AddButton = ({ correction }: { correction: Correction }) => (
  <LHStyledButton
    {...dashed}
    title={translate('add')}
    height={scale(44)}
    onPress={() => correction.uploads.chooseSource(0)}
  />
);

const styles = StyleSheet.create({ missing: { fontSize: scale(13) } });
