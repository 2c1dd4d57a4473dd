import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fileIconGenerator } from '../../../../assets/followUp/fileIconGenerator';
import { translate } from '../../../../core/i18n/translate';
import type { FolderDocument } from '../../../../core/server/records/folders';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { extractFileName, sliceFileName } from '../../../../ui/basics/shortNames';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { FileLine } from '../../../../ui/documents/rows/FileLine';

/** Takes the name that the document is to be saved under. */
export type OnOpenDocument = (id: FolderDocument['id'], fileName: string) => void;

type Props = {
  document: FolderDocument;
  /** In its list, from 0. */
  position: number;
  onOpen: OnOpenDocument;
  /** Stands at the end, and is no part of what opens the document. */
  children?: ReactNode;
};

/** Stands over a document: its number in the list, from 0. */
export const DocumentTitle = ({ position }: { position: number }) => (
  <Text style={styles.title}>
    {translate('dossier_documents_update_document_title', position + 1)}
  </Text>
);

/** A stored document of a folder. A press opens it. */
export function DocumentRow({ document, position, onOpen, children }: Props) {
  const { id, nomDocument, dateEnregistrement } = document;
  const { fileName, extension } = extractFileName(nomDocument, position);
  return (
    <View style={styles.row}>
      <View style={styles.button}>
        <Touchable onPress={() => onOpen(id, `${fileName}.${extension}`)} style={styles.document}>
          <DocumentTitle position={position} />
          <FileLine
            icon={fileIconGenerator(extension)}
            name={sliceFileName(nomDocument, 20, position)}
            date={dateEnregistrement}
          />
        </Touchable>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  button: { flex: 1 },
  document: { gap: scale(6) },
  title: { ...font.semiBold, fontSize: scale(13), color: color.grey },
});
