/*
 * Runs the deposit of a quote as a wizard behind the gate of its maintenance module.
 * `useDevisDeposit` holds the state and the actions; `Wizard` puts the frame and the pop-ups
 * around the step, and `Step` picks the view from `journey.step`. The steps that ask for something
 * share one title bar, while the recap and the success page are drawn without it.
 */
import type { ScreenProps } from '../../../../core/navigation/navigate';
import { maintenanceModuleNames } from '../../../../core/services/maintenanceModuleNames';
import { ModuleGate } from '../../../../shared/maintenance/ModuleGate';
import { UploadDialogs } from '../../../../ui/documents/picking/UploadDialogs';
import { SaveUpdatesPopUp } from '../../../../ui/popups/SaveUpdatesPopUp';
import { SavedToast } from '../../kit/SavedToast';
import { BenifitStep } from '../kit/BenifitStep';
import { CareForm } from '../kit/CareForm';
import { DepositFrame } from '../kit/DepositFrame';
import { DepositSuccess } from '../kit/DepositSuccess';
import { DepositTitleBar } from '../kit/DepositTitleBar';
import { isChecked } from '../kit/depositForm';
import { DepositDevisRecap } from './DepositDevisRecap';
import { DepositDevisThirdStep } from './DepositDevisThirdStep';
import { DevisStepButton } from './DevisStepButton';
import { DevisStepperView } from './DevisStepperView';
import { MustKnowPopUp } from './MustKnowPopUp';
import { quoteDeposit } from './quoteDeposit';
import { type DevisDeposit, useDevisDeposit } from './useDevisDeposit';

/** Where a member asks whether the care of a quote will be paid for. */
export const DevisDepositScreen = (props: ScreenProps) => (
  <ModuleGate module={maintenanceModuleNames.devis} componentId={props.componentId}>
    <Wizard {...props} />
  </ModuleGate>
);

/**
 * A component of its own, so that the hook runs only once the gate renders its children. Called in
 * `DevisDepositScreen`, it would run even while the gate holds them back.
 */
function Wizard(props: ScreenProps) {
  const quote = useDevisDeposit(props);
  // With `isUpdating` already false and the step back at "recap", `isSaving` stays true, and the
  // closing sheet keeps its text about saving instead of switching to "confirm".
  const { step, isUpdating } = quote.journey;
  // The sheet is still on its way down when its button has led back to the recap.
  const isSaving = isUpdating || step === 'recap';
  // The sheet belongs to the first step, so its button names "benifit" outright. The pop-ups
  // follow `Step` among the children, so that they lie over it.
  return (
    <DepositFrame
      deposit={quote}
      kind={quoteDeposit}
      confirmText={isSaving ? 'devis_deposit_save_update_button' : 'confirm'}
      confirmSelectedBenifit={() => quote.goOn('benifit')}
      giveUp={quote.giveUp}
    >
      <Step quote={quote} />
      <MustKnowPopUp showModal={quote.showMustKnow} cancelModal={quote.closeMustKnow} />
      <UploadDialogs
        uploads={quote.uploads}
        retries={[]}
        sizeTexts={{
          file: 'devis_deposit_docs_size_error_details',
          total: 'devis_deposit_docs_total_size_error_details',
        }}
        popUpLabels={{
          deleteModal: 'devis_deposit_delete',
          inProgressDelete: 'devis_deposit_in_progress_delete',
          sizeError: 'devis_deposit_size_error',
        }}
      />
      <SaveUpdatesPopUp
        show={quote.isAskingToSave}
        update={quote.saveChanges}
        cancel={quote.dropChanges}
      />
      {quote.showSuccessUpdateToast && (
        <SavedToast notched={25} plain={0} onEnd={quote.hideToast} />
      )}
    </DepositFrame>
  );
}

/** The view of the step that the member has reached. */
function Step({ quote }: { quote: DevisDeposit }) {
  // The two returns below must come before the title bar: they take "success" and "recap" out of
  // the type of `step`, and the bar accepts neither.
  const { step, titleRef, form, isUpdating } = quote.journey;
  // Doesn't look at the form, so the confirmation shows whatever the fields hold by then.
  if (step === 'success') {
    return (
      <DepositSuccess
        kind={quoteDeposit}
        numeroDeclaration={quote.numeroDeclaration}
        finish={quote.end}
      />
    );
  }
  // `isChecked` wants every field filled: with a cleared doctor's name it is false, and nothing is
  // drawn.
  if (step === 'recap') return isChecked(form) && <DepositDevisRecap quote={quote} form={form} />;
  // During an update the cross and the progress go, and back remains. The form and documents steps
  // repeat their check of the form, because their views take values that can't be null; if it
  // fails, the title bar stands alone.
  return (
    <>
      <DepositTitleBar
        step={step}
        titleRef={titleRef}
        kind={quoteDeposit}
        back={quote.back}
        cancel={isUpdating ? undefined : quote.cancel}
        Progress={isUpdating ? undefined : DevisStepperView}
      />
      {step === 'benifit' && <BenifitStep deposit={quote} kind={quoteDeposit} />}
      {step === 'form' && form.selectedBenifit && (
        <CareForm benifit={form.selectedBenifit} deposit={quote} kind={quoteDeposit}>
          <DevisStepButton quote={quote} step="form" />
        </CareForm>
      )}
      {step === 'documents' && isChecked(form) && (
        <DepositDevisThirdStep quote={quote} form={form} />
      )}
    </>
  );
}
