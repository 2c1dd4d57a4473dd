/*
 * Shows the request for a new bank account, from the form through the recap to the page that says
 * it was sent. The outer component waits for the member's record and puts the form behind a
 * ModuleGate; the inner one takes its state and actions from useUpdateRib and lays them out.
 * Sending is a two-step affair: the send button opens the recap, and only its confirm button
 * submits. Once the hook reports submited, the form gives way to the success page.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { pop } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import type { Adherent } from '../../../core/server/records/member';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { satisfaction } from '../../../core/tables/satisfaction';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import { useStoredMember } from '../../../shared/member/useStoredMember';
import { useSurvey } from '../../../shared/survey/useSurvey';
import { Button } from '../../../ui/buttons/Button';
import { MissingDocCard } from '../../../ui/documents/missingDocs/MissingDocCard';
import { UploadDialogs } from '../../../ui/documents/picking/UploadDialogs';
import { Covered } from '../../../ui/layer/Covered';
import { Settling } from '../../../ui/layer/Settling';
import { Explained } from '../kit/rib/Explained';
import { RibPage } from '../kit/rib/RibPage';
import { RecapModal } from './RecapModal';
import { RibInputCard } from './RibInputCard';
import { SubmitedRib } from './SubmitedRib';
import { type UpdateRibProps, useUpdateRib } from './useUpdateRib';

/** Where a member asks to be paid on another bank account. */
export const UpdateRibPage = (props: UpdateRibProps) =>
  props.otherData && (
    <ModuleGate module={maintenanceModuleNames.editRib} componentId={props.componentId}>
      <RibRequest {...props} adherent={props.otherData} />
    </ModuleGate>
  );

/**
 * Kept apart from the page because hooks may not be called conditionally: useUpdateRib needs an
 * Adherent, and the page has already ruled out a missing one.
 */
function RibRequest({ adherent, ...props }: UpdateRibProps & { adherent: Adherent }) {
  const { requests, uploads, ...request } = useUpdateRib(adherent, props);
  const { mainBenifit } = useStoredMember();
  // One way out for the header, the device's back button and the survey, which is given it as its
  // follow-up.
  const leave = () => pop(props.componentId);
  const { finish, survey } = useSurvey(satisfaction.updateRib, leave);
  useBackButton(leave);

  // Has to stay below the hooks: a return above any of them would change how many run between two
  // renders, which React forbids.
  if (request.submited) {
    return (
      <>
        <SubmitedRib onPressButton={finish} />
        {survey}
        <Settling />
      </>
    );
  }

  // The hook asks for a single document, so the first slot is the whole list, and the index 0
  // given to toggle means the same one. The checks on slot cover an empty list.
  const [slot] = uploads.slots;
  // The dialogs are passed apart from the children, so Covered wraps the form alone while a
  // request is being sent.
  return (
    <RibPage
      title="update-rib-page-header"
      onBack={leave}
      requests={requests}
      dialogs={
        <>
          <UploadDialogs uploads={uploads} cancelText="remote_config_cancel_button" />
          <RecapModal
            showModal={request.isRecapShown}
            lastRib={request.lastRib}
            ribValue={request.input.ribValue}
            files={slot?.files ?? []}
            mainBenifit={mainBenifit}
            cancelRecap={request.cancelRecap}
            submit={request.submitRibUpdateRequest}
          />
        </>
      }
    >
      {/* What is on its way can't be changed any more. */}
      <Covered isCovered={request.isSending} style={styles.form}>
        <RibInputCard {...request.input} />
        <View style={styles.part}>
          <Explained title="update-rib-file-upload-title" text="update-rib-file-upload-info" />
          {slot && (
            <MissingDocCard
              {...slot}
              fomRib
              showMissingDocs={slot.showDocs}
              onPressAccordionIcon={() => uploads.toggle(0)}
              onAddButtonPress={request.addFile}
              onPressCancel={uploads.askToRemove}
            />
          )}
        </View>
        <SendButton onPress={request.showRecap} />
      </Covered>
    </RibPage>
  );
}

/**
 * A missing onPress is what makes the button look disabled: grey ground and black title. showRecap
 * is undefined until the request may be sent, so look and behaviour follow from one value.
 */
function SendButton({ onPress }: { onPress?: () => void }) {
  const ground = onPress ? color.darkPastelGreen : color.alto;
  return (
    <View style={styles.send}>
      <Button
        title={translate('forgot_password_send_button')}
        titleColor={onPress ? color.white : color.black}
        backgroundColor={ground}
        borderColor={ground}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: scale(28) },
  part: { gap: scale(14) },
  send: { alignItems: 'center' },
});
