/*
 * Holds the whole request of a visitor: `usePecOffline` is called once here, and its result goes
 * down to the step page and to the dialogs beside it. Since the hook sits above the pages, fields
 * and files outlive each change of step. The dialogs, the sending indicator and the toast are
 * siblings of the page, so they can show over whichever step is open. The one state kept here is
 * whether the visitor is being asked to confirm that he gives up.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CancelIcon } from '../../../assets/popups/CancelIcon';
import { translate } from '../../../core/i18n/translate';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { color } from '../../../core/theme/color';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { UploadDialogs } from '../../../ui/documents/picking/UploadDialogs';
import { ErrorApiModal } from '../../../ui/errors/ErrorApiModal';
import { Settling } from '../../../ui/layer/Settling';
import { LSModal } from '../../../ui/popups/LSModal';
import { SavedToast } from '../kit/SavedToast';
import { goToLogin } from './goToLogin';
import { OfflinePecStep } from './OfflinePecStep';
import { ConfirmPhoneNumberPopUp } from './parts/ConfirmPhoneNumberPopUp';
import { usePecOffline } from './usePecOffline';

/** Where somebody without an account asks for prior approval of care. */
export function PecOfflineScreen(props: ScreenProps) {
  const pec = usePecOffline(props);
  const { journey, errorApiResponse } = pec;
  // Set from the header of the identity, service and documents steps, and not during an edit:
  // there the same button calls `leaveEdit` and no question is asked.
  const [isCancelling, setCancelling] = useState(false);
  // `Settling` is keyed by the step, so React mounts a new one each time the step changes; without
  // the key one instance would stay for the whole journey. `ErrorApiModal` stays mounted and is
  // shown by `showAlert`, whereas the toast is mounted for as long as its flag is set and asks
  // through `onEnd` to be taken away.
  return (
    <View style={styles.screen}>
      <OfflinePecStep
        pec={pec}
        componentId={props.componentId}
        showCancelPopUp={() => setCancelling(true)}
      />
      <Settling key={journey.step} />
      <UploadDialogs
        uploads={pec.uploads}
        sourceLabel="offline_pec_select_file_docs_acess"
        cancelLabel="offline_pec_select_file_rb_sheet"
        popUpLabels={{
          deleteModal: 'offline_pec_pop_delete_file_title',
          inProgressDelete: 'offline_pec_pop_delete_file_title_inprogress',
          sizeError: 'offline_pec_pop_size_error_title',
        }}
      />
      <LSModal
        showModal={isCancelling}
        iconName={CancelIcon}
        title={translate('pec_offline_cancel_update_cancel_pop_up_title')}
        infoText={translate('create_pec_cancel_pop_up_text')}
        firstButton={translate('no')}
        firstButtonFunction={() => setCancelling(false)}
        firstButtonColor={color.emperor}
        secondButton={translate('confirm')}
        secondButtonFunction={() => {
          // Closed first, because the next call replaces the navigation root and this screen with
          // it.
          setCancelling(false);
          goToLogin();
        }}
        secondButtonColor={color.pomegranate}
        accessibilityLabel="pec_offline_cancel_update_cancel_pop_up_title"
      />
      <ConfirmPhoneNumberPopUp
        showModal={pec.isConfirmingPhone}
        phone={journey.form.benifitphoneNumberValue}
        cancelModal={pec.confirmPhone}
      />
      <LoadingIndicator isLoading={pec.isSending} />
      <ErrorApiModal
        errorApiResponse={errorApiResponse}
        show={errorApiResponse.showAlert}
        callback={pec.closeError}
        accessibilityLabel="pec_offline_api_error"
      />
      {pec.showSuccessUpdateToast && <SavedToast notched={50} plain={25} onEnd={pec.hideToast} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
