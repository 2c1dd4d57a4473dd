/*
 * Runs the request for prior approval as a wizard whose state lives in useCreatePec. Either a
 * waiting view or the current step fills the screen, with the sheets and dialogs mounted beside
 * it. Submitting a step opens the recap sheet, and the sheet's own button triggers the creation.
 * Cancelling likewise asks first in a dialog.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CancelIcon } from '../../../assets/popups/CancelIcon';
import { translate } from '../../../core/i18n/translate';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { UploadDialogs } from '../../../ui/documents/picking/UploadDialogs';
import { RequestError } from '../../../ui/errors/RequestError';
import { Settling } from '../../../ui/layer/Settling';
import { LSModal } from '../../../ui/popups/LSModal';
import { BenifitSheet } from '../kit/BenifitSheet';
import { FormPecRecap } from './FormPecRecap';
import { PecStep } from './PecStep';
import { useCreatePec } from './useCreatePec';
import { Waiting } from './Waiting';

/** Where a member asks for prior approval of care. */
export const CreatePecScreen = (props: ScreenProps) => (
  <ModuleGate module={maintenanceModuleNames.pecDeposit} componentId={props.componentId}>
    <Wizard {...props} />
  </ModuleGate>
);

/**
 * Calls useCreatePec below the gate, so the hook does not run unless ModuleGate renders its
 * children.
 */
function Wizard(props: ScreenProps) {
  const pec = useCreatePec(props);
  const { journey, member } = pec;
  // Null until somebody is chosen. The recap needs a person, so it is mounted only from then on,
  // and the spread form hands it the narrowed value.
  const { selectedBenifit } = journey.form;
  // Empty while no recap is mounted; the optional call then makes submit do nothing.
  const recap = useRef<BottomSheetHandle>(null);
  const [isCancelling, setCancelling] = useState(false);
  // Loading and sending share one view; isSending tells Waiting which of the two it is.
  const isLoading = pec.isLoadingForm || pec.isSending;

  // The key on Settling changes between "loading" and each step, so React mounts it afresh at
  // every such change instead of keeping the old one.
  return (
    <View style={styles.screen}>
      {isLoading ? (
        <Waiting isSending={pec.isSending} leave={pec.leave} />
      ) : (
        <PecStep
          pec={pec}
          cancel={() => setCancelling(true)}
          submit={() => recap.current?.open()}
        />
      )}
      <BenifitSheet
        ref={pec.choice.sheet}
        height={scale(420)}
        selectedBenifit={selectedBenifit}
        avatar={member.avatar}
        hasBirth
        info="create_pec_select_benifit_info"
        button="continue"
        onPressContinue={pec.confirmSelectedBenifit}
      />
      {selectedBenifit && (
        <FormPecRecap
          ref={recap}
          form={{ ...journey.form, selectedBenifit }}
          avatar={member.avatar}
          prestationType={pec.prestationType}
          listDocuments={pec.uploads.slots}
          createPec={pec.triggerCreatePECAction}
        />
      )}
      <UploadDialogs uploads={pec.uploads} cancelText="remote_config_cancel_button" />
      <LSModal
        showModal={isCancelling}
        iconName={CancelIcon}
        title={translate('create_pec_cancel_pop_up_title')}
        infoText={translate('create_pec_cancel_pop_up_text')}
        firstButton={translate('no')}
        firstButtonFunction={() => setCancelling(false)}
        firstButtonColor={color.emperor}
        secondButton={translate('alert_confirm')}
        secondButtonFunction={() => {
          // The dialog is closed before the cancellation starts, so it does not stay over whatever
          // follows.
          setCancelling(false);
          pec.onCancelOperationPress();
        }}
        secondButtonColor={color.pomegranate}
      />
      {pec.survey}
      <RequestError requests={pec} />
      <Settling key={isLoading ? 'loading' : journey.step} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
