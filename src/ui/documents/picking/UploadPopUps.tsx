/*
 * Turns the one `popUp` of the uploads into the fitting dialog: a question before deleting, an
 * alert for a file that can't be taken, the server's message, or an offer to retry. The branches
 * run in that order, and each narrows the type for the next. The buttons only call `closePopUp` or
 * `confirmPopUp`; what follows is up to the uploads. The last pop-up is kept in local state,
 * because the dialogs still need its texts while they disappear.
 */
import { useState } from 'react';
import { ErrorEmoji } from '../../../assets/popups/ErrorEmoji';
import { errorAlertOf, isSessionExpired, saysTooLarge } from '../../../core/errors/errorApiHelper';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import {
  type OperationModalType,
  OperationModalTypes,
} from '../../../core/uploads/OperationModalTypes';
import type { SizeLimit, UploadPopUp } from '../../../core/uploads/records';
import type { Uploads } from '../../../core/uploads/useUploads';
import { ErrorApiModal } from '../../errors/ErrorApiModal';
import { LSAlert } from '../../popups/LSAlert';
import { LSModal } from '../../popups/LSModal';
import { DeleteFilePopUp } from './DeleteFilePopUp';

/**
 * The operations whose pop-up carries an `error`. A new kind with that field joins by itself, and
 * then needs its texts in `textsOf`.
 */
type Failure = Extract<UploadPopUp, { error: unknown }>['operation'];

export type UploadPopUpsProps = {
  uploads: Pick<Uploads, 'popUp' | 'closePopUp' | 'confirmPopUp'>;
  /** The failures that the member can try again from their pop-up; others show the server's word. */
  retries?: Failure[];
  /** How a journey tells that a file is too large, or that all files together are. */
  sizeTexts?: Record<SizeLimit, TextKey>;
  /** Identify the pop-ups for interface automation. */
  popUpLabels?: Partial<Record<UploadPopUp['operation'], string>>;
};

/**
 * Used when a journey gives no `sizeTexts`. Both limits must have a text, since one pop-up may
 * report both.
 */
const usualSizeTexts: Record<SizeLimit, TextKey> = {
  file: 'dossier_deposit_docs_size_error_details',
  total: 'pec_missing_docs_size_error_details',
};

/** Why a file that was picked does not come. */
const pickTexts = {
  typeError: 'upload_type_error_text',
  readError: 'upload_read_error_text',
} as const;

/** What the uploads of a screen ask or tell the member. */
export function UploadPopUps(props: UploadPopUpsProps) {
  const {
    uploads,
    retries = [OperationModalTypes.fileUploadError],
    sizeTexts = usualSizeTexts,
    popUpLabels,
  } = props;
  const { closePopUp, confirmPopUp } = uploads;
  // Read from the uploads and not from the kept copy, which stays set after closing and would
  // leave the dialog open.
  const isShown = uploads.popUp !== undefined;
  /** The last one stays while it fades away. */
  const [popUp, setPopUp] = useState(uploads.popUp);
  // Setting state while rendering makes React render again at once, before the children see the
  // old pop-up. The comparison ends this after one round, and it relies on the uploads handing
  // over the same object until the pop-up changes. When `uploads.popUp` becomes undefined, the
  // copy is left alone.
  if (uploads.popUp && uploads.popUp !== popUp) setPopUp(uploads.popUp);
  // Nothing has been asked or told yet.
  if (!popUp) return null;
  const accessibilityLabel = popUpLabels?.[popUp.operation];
  // Deleting a stored file and stopping one in progress ask the same question; `confirmPopUp` is
  // called for both.
  if (
    popUp.operation === OperationModalTypes.delete ||
    popUp.operation === OperationModalTypes.inProgressDelete
  ) {
    return (
      <DeleteFilePopUp
        fileName={popUp.file.name}
        isShown={isShown}
        close={closePopUp}
        remove={confirmPopUp}
        testID={accessibilityLabel}
      />
    );
  }
  if (
    popUp.operation === OperationModalTypes.typeError ||
    popUp.operation === OperationModalTypes.readError
  ) {
    return (
      <LSAlert
        show={isShown}
        title={translate('pec_missing_docs_size_error_title')}
        message={translate(pickTexts[popUp.operation])}
        confirmation
        onClickFirstButton={closePopUp}
      />
    );
  }
  // Trying again is offered only if the operation is in `retries` and the error could turn out
  // differently. With the default, a failed upload goes on to the retry dialog below, but a failed
  // deletion shows the server's message, and so does an upload whose session has expired or whose
  // file is too large.
  if ('error' in popUp) {
    const alert = errorAlertOf(popUp.error);
    const isHopeless = isSessionExpired(alert) || saysTooLarge(popUp.error);
    if (isHopeless || !retries.includes(popUp.operation)) {
      return <ErrorApiModal errorApiResponse={alert} show={isShown} callback={closePopUp} />;
    }
  }
  // Reached by failures that can be retried and by `sizeError`, which has no `error` and so skips
  // the block above.
  return (
    <LSModal
      accessibilityLabel={accessibilityLabel}
      showModal={isShown}
      iconName={ErrorEmoji}
      {...textsOf(popUp, sizeTexts)}
      firstButton={translate('retry')}
      firstButtonFunction={confirmPopUp}
      firstButtonColor={color.darkPastelGreen}
      secondButton={translate('registration_cancel_datepicker')}
      secondButtonFunction={closePopUp}
      secondButtonColor={color.emperor}
    />
  );
}

/**
 * There is no default case: the parameter's type admits just these operations, the ones that the
 * branches of `UploadPopUps` leave over.
 */
function textsOf(
  popUp: Extract<UploadPopUp, { operation: OperationModalType<'sizeError'> | Failure }>,
  sizeTexts: Record<SizeLimit, TextKey>,
) {
  switch (popUp.operation) {
    case OperationModalTypes.fileDeleteError:
      return {
        title: translate('pec_missing_docs_delete_file_error_title'),
        infoText: translate('pec_missing_docs_delete_file_error_text', popUp.file.name),
      };
    case OperationModalTypes.fileUploadError: {
      // One pop-up can stand for several failed files: 'a.pdf' and 'b.pdf' become 'a.pdf, b.pdf'.
      const names = popUp.files.map(({ name }) => name).join(', ');
      return {
        title: translate('pec_missing_docs_size_error_title'),
        infoText: translate('pec_missing_docs_uploaded_error_text', names),
      };
    }
    // With both limits broken, the two texts stand as paragraphs with an empty line between them.
    case OperationModalTypes.sizeError:
      return {
        title: translate('pec_missing_docs_size_error_title'),
        infoText: popUp.limits.map((limit) => translate(sizeTexts[limit])).join('\n\n'),
      };
  }
}
