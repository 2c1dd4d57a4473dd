/*
 * Gathers the sheets and pop-ups of a correction and connects each to the state and the handlers
 * that the correction holds. A single popUp value, told apart by its kind, opens the typed input,
 * the question before a document is deleted or the one before leaving, so these three can't be
 * open together. The uploads, the beneficiaries' sheet and the toast have their own state and
 * don't depend on it.
 */
import { translate } from '../../../../core/i18n/translate';
import type { AmcSicknessFile } from '../../../../core/server/records/complementaryClaims';
import { scale } from '../../../../core/theme/windowDimensions';
import { DocumentsToastContent } from '../../../../ui/consent/DocumentsToastContent';
import { DeleteFilePopUp } from '../../../../ui/documents/picking/DeleteFilePopUp';
import { UploadDialogs } from '../../../../ui/documents/picking/UploadDialogs';
import { SaveUpdatesPopUp } from '../../../../ui/popups/SaveUpdatesPopUp';
import { Toast } from '../../../../ui/toast/Toast';
import { AmcBenifitsList } from './AmcBenifitsList';
import { AmcUpdateModalInput } from './AmcUpdateModalInput';
import { isFor, typedValues } from './amcEdit';
import type { Correction } from './useAmcEdit';

/**
 * The file is the claim as loaded. The changes are in correction.edit, and isFor and typedValues
 * lay them over it.
 */
type Props = { file: AmcSicknessFile; correction: Correction };

/** All that a correction asks or tells, beside the cards of the page. */
export function AmcEditDialogs({ file, correction }: Props) {
  const { edit, popUp } = correction;
  // Null for the other kinds, which closes the input. When it opens, it starts from the text typed
  // before or else the loaded value: costs of 1500 give the text 1500, and a missing value gives
  // an empty field.
  const typing = popUp?.kind === 'value' ? popUp : null;
  // Narrowed here so that remove can reach the document; the name falls back to an empty text
  // while the pop-up is hidden.
  const deleting = popUp?.kind === 'document' ? popUp : undefined;
  return (
    <>
      <UploadDialogs uploads={correction.uploads} />
      <AmcBenifitsList
        ref={correction.benifitsSheet}
        isChosen={(benifit) => isFor(file, edit, benifit)}
        save={correction.selectBenifit}
        resetUpdate={() => correction.selectBenifit()}
      />
      <AmcUpdateModalInput
        input={
          typing && {
            field: typing.field,
            value: String(typedValues(file, edit)[typing.field] ?? ''),
            inputError: typing.inputError,
          }
        }
        onChange={correction.onChange}
        saveUpdate={correction.saveUpdate}
        resetUpdate={correction.resetUpdate}
      />
      <DeleteFilePopUp
        isShown={deleting !== undefined}
        fileName={deleting?.fileName ?? ''}
        close={correction.closePopUp}
        remove={() => deleting && correction.deleteFile(deleting.document)}
      />
      <SaveUpdatesPopUp
        show={popUp?.kind === 'leaving'}
        code={translate('amc_update_confirm_pop_up_code')}
        update={correction.saveAndLeave}
        cancel={correction.onResetEdit}
      />
      {correction.showSucessToast && (
        <Toast from={scale(100)} to={scale(45)} onEnd={correction.hideToast}>
          <DocumentsToastContent />
        </Toast>
      )}
    </>
  );
}
