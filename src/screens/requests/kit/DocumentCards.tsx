import type { Uploads } from '../../../core/uploads/useUploads';
import { LHUploadFileCard } from '../../../ui/documents/uploadCard/LHUploadFileCard';
import type { useDocumentTips } from './useDocumentTips';

type Props = {
  uploads: Uploads;
  testID?: string;
  /** The bubbles of the cards, if they have any. */
  tipOf?: ReturnType<typeof useDocumentTips>;
};

/** A card for each document that a request asks for. */
export const DocumentCards = ({ uploads, tipOf, testID }: Props) =>
  uploads.slots.map(({ code, motif, obligatoire, files }, position) => (
    <LHUploadFileCard
      key={code}
      offLinePec
      label={motif}
      isObligatoire={obligatoire}
      files={files}
      onAddButtonPress={() => uploads.chooseSource(position)}
      onCancelPress={uploads.askToRemove}
      accessibilityLabel={testID}
      {...tipOf?.(position)}
    />
  ));
