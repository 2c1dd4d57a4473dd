/*
 * Runs the deposit of a complementary claim as a wizard behind the maintenance gate. `Wizard`
 * calls useAmcDeposit once and hands the result, `claim`, to the frame, the current step and the
 * upload dialogs, so they all work on the same journey and files. `Step` picks the view from
 * `journey.step`; the views call back into `claim`, which moves the journey on and so changes the
 * view.
 */
import type { ScreenProps } from '../../../../core/navigation/navigate';
import { maintenanceModuleNames } from '../../../../core/services/maintenanceModuleNames';
import { ModuleGate } from '../../../../shared/maintenance/ModuleGate';
import { UploadDialogs } from '../../../../ui/documents/picking/UploadDialogs';
import { amcDepositFormValidator } from '../kit/amcDepositFormValidator';
import { BenifitStep } from '../kit/BenifitStep';
import { CareForm } from '../kit/CareForm';
import { DepositFrame } from '../kit/DepositFrame';
import { DepositSuccess } from '../kit/DepositSuccess';
import { DepositTitleBar } from '../kit/DepositTitleBar';
import { isChecked } from '../kit/depositForm';
import { StepButton } from '../kit/StepButton';
import { AmcStepperView } from './AmcStepperView';
import { CreatAmcThirdStep } from './CreatAmcThirdStep';
import { claimDeposit } from './claimDeposit';
import { type AmcDeposit, useAmcDeposit } from './useAmcDeposit';

/** Where a member with a complementary cover deposits a claim. */
export const AmcDepositScreen = (props: ScreenProps) => (
  <ModuleGate module={maintenanceModuleNames.amcDeposit} componentId={props.componentId}>
    <Wizard {...props} />
  </ModuleGate>
);

/**
 * A component of its own, so that the hook runs only once ModuleGate renders its children. Called
 * in AmcDepositScreen, it would start before the gate has had its say. The dialogs stand beside
 * `Step` rather than inside it, so they stay mounted while the steps change.
 */
function Wizard(props: ScreenProps) {
  const claim = useAmcDeposit(props);
  return (
    <DepositFrame
      deposit={claim}
      kind={claimDeposit}
      confirmSelectedBenifit={claim.confirmSelectedBenifit}
      giveUp={claim.leave}
    >
      <Step claim={claim} />
      <UploadDialogs
        uploads={claim.uploads}
        sourceLabel="amc_deposit_select_file"
        cancelLabel="amc_deposit_select_file_cancel"
        sizeTexts={{
          file: 'create_amc_docs_size_error_details',
          total: 'create_amc__docs_total_size_error_details',
        }}
        popUpLabels={{
          deleteModal: 'amc_deposit_pop_delete_file',
          inProgressDelete: 'amc_deposit_pop_delete_file_inprogress',
          sizeError: 'amc_deposit_pop_delete_docs_size_error',
        }}
      />
    </DepositFrame>
  );
}

/** The view of the step that the member has reached. */
function Step({ claim }: { claim: AmcDeposit }) {
  // The journey's form may still be incomplete. Each view below therefore tests for what it needs
  // before it is drawn.
  const { step, titleRef, form } = claim.journey;
  // Returns early because this page has no title bar, and so no way back to a claim that has been
  // sent.
  if (step === 'success') {
    return (
      <DepositSuccess
        kind={claimDeposit}
        numeroDeclaration={claim.numeroDeclaration}
        finish={claim.end}
      />
    );
  }
  // At most one view follows the bar. The form needs a beneficiary, and the documents need a form
  // that isChecked accepts, which also narrows its type to what CreatAmcThirdStep takes. If the
  // test fails, only the bar is shown. The button of the form gets its handler even when it isn't
  // ready, as validateForm applies the rules itself.
  return (
    <>
      <DepositTitleBar
        step={step}
        titleRef={titleRef}
        kind={claimDeposit}
        back={claim.choice.previousStep}
        cancel={claim.cancel}
        Progress={AmcStepperView}
      />
      {step === 'benifit' && <BenifitStep deposit={claim} kind={claimDeposit} />}
      {step === 'form' && form.selectedBenifit && (
        <CareForm benifit={form.selectedBenifit} deposit={claim} kind={claimDeposit}>
          <StepButton
            title="continue"
            isReady={amcDepositFormValidator.statesNotEmpty(form)}
            onPress={claim.validateForm}
            testID="amc_deposit_second_step_continue"
          />
        </CareForm>
      )}
      {step === 'documents' && isChecked(form) && <CreatAmcThirdStep claim={claim} form={form} />}
    </>
  );
}
