import { useState } from 'react';
import { AlertIcon } from '../../../assets/popups/AlertIcon';
import { ErrorEmoji } from '../../../assets/popups/ErrorEmoji';
import { errorAlertOf } from '../../../core/errors/errorApiHelper';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import type { UploadPopUp } from '../../../core/uploads/records';
import type { Limits } from '../../../core/uploads/uploadRules';
import type { Uploads } from '../../../core/uploads/useUploads';
import { ErrorApiModal } from '../../errors/ErrorApiModal';
import { LSModal } from '../../popups/LSModal';

type Failure = Extract<UploadPopUp, { error: unknown }>['operation'];

export type UploadPopUpsProps = {
  uploads: Pick<Uploads, 'popUp' | 'limits' | 'closePopUp' | 'confirmPopUp'>;
  /** The failures that the member can try again from their pop-up; others show the server's word. */
  retries?: Failure[];
};

/** What the uploads of a screen ask or tell the member. */
export function UploadPopUps({ uploads, retries = ['fileUploadError'] }: UploadPopUpsProps) {
  const { limits, closePopUp, confirmPopUp } = uploads;
  const isShown = uploads.popUp !== undefined;
  /** The last one stays while it fades away. */
  const [popUp, setPopUp] = useState(uploads.popUp);
  if (uploads.popUp && uploads.popUp !== popUp) setPopUp(uploads.popUp);
  if (!popUp) return null;
  if ('error' in popUp && !retries.includes(popUp.operation)) {
    return (
      <ErrorApiModal
        errorApiResponse={errorAlertOf(popUp.error)}
        show={isShown}
        callback={closePopUp}
      />
    );
  }
  if (popUp.operation === 'deleteModal' || popUp.operation === 'inProgressDelete') {
    return (
      <LSModal
        showModal={isShown}
        iconName={AlertIcon}
        title={translate('pec_missing_docs_pop_delete_file_title')}
        infoText={translate('pec_missing_docs_confirm_deleting', popUp.file.name)}
        firstButton={translate('remote_config_cancel_button')}
        firstButtonFunction={closePopUp}
        firstButtonColor={color.emperor}
        secondButton={translate('delete')}
        secondButtonFunction={confirmPopUp}
        secondButtonColor={color.pomegranate}
      />
    );
  }
  return (
    <LSModal
      showModal={isShown}
      iconName={ErrorEmoji}
      {...textsOf(popUp, limits)}
      firstButton={translate('retry')}
      firstButtonFunction={confirmPopUp}
      firstButtonColor={color.darkPastelGreen}
      secondButton={translate('registration_cancel_datepicker')}
      secondButtonFunction={closePopUp}
      secondButtonColor={color.emperor}
    />
  );
}

function textsOf(
  popUp: Extract<UploadPopUp, { operation: 'sizeError' | Failure }>,
  limits: Limits,
) {
  switch (popUp.operation) {
    case 'fileDeleteError':
      return {
        title: translate('pec_missing_docs_delete_file_error_title'),
        infoText: translate('pec_missing_docs_delete_file_error_text', popUp.file.name),
      };
    case 'fileUploadError': {
      const names = popUp.files.map(({ name }) => name).join(', ');
      return {
        title: translate('pec_missing_docs_size_error_title'),
        infoText: translate('pec_missing_docs_uploaded_error_text', names),
      };
    }
    case 'sizeError':
      return {
        title: translate('pec_missing_docs_size_error_title'),
        infoText: translate(sizeTextOf(popUp.limit, limits)),
      };
  }
}

function sizeTextOf(limit: 'file' | 'total', { total, file }: Limits): TextKey {
  if (limit === 'file') return 'dossier_deposit_docs_size_error_details';
  if (file === undefined) return 'pec_missing_docs_size_error_details';
  return total === file
    ? 'create_amc__docs_total_size_error_details'
    : 'dossier_deposit_docs_total_size_error_details';
}
