import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { scale } from '../../../core/theme/windowDimensions';
import type { Uploads } from '../../../core/uploads/useUploads';
import { LHUploadFileCard } from '../../../ui/documents/uploadCard/LHUploadFileCard';
import { ErrorLine } from '../../../ui/inputs/parts/ErrorLine';
import type { useDocumentTips } from './useDocumentTips';

type Props = {
  uploads: Uploads;
  testID?: string;
  /** The bubbles of the cards, if they have any. */
  tipOf?: ReturnType<typeof useDocumentTips>;
  /** Says under its card that a needed document is missing. */
  marksMissing?: boolean;
};

/** A card for each document that a request asks for. */
export const DocumentCards = ({ uploads, tipOf, testID, marksMissing }: Props) =>
  uploads.slots.map(({ code, motif, obligatoire, files }, position) => (
    <View key={code}>
      <LHUploadFileCard
        offLinePec
        label={motif}
        isObligatoire={obligatoire}
        files={files}
        onAddButtonPress={() => uploads.chooseSource(position)}
        onCancelPress={uploads.askToRemove}
        accessibilityLabel={testID}
        {...tipOf?.(position)}
      />
      {marksMissing && obligatoire === 'O' && files.length === 0 && (
        <ErrorLine text={translate('input_error_is_empty')} style={styles.missing} />
      )}
    </View>
  ));

const styles = StyleSheet.create({ missing: { marginTop: scale(6), fontSize: scale(13) } });
