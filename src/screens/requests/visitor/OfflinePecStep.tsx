/*
 * Turns the journey's current step into a page. The phone step and the intro share one header, the
 * three form steps share another, and the remaining pages are returned bare. All state lives in
 * the `pec` passed in, so a page can be unmounted on a step change without losing what was typed.
 */
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { ExistedClient } from './pages/ExistedClient';
import { OfflinePecFirstStep } from './pages/OfflinePecFirstStep';
import { OfflinePecPhoneNumberStep } from './pages/OfflinePecPhoneNumberStep';
import { OfflinePecRecap } from './pages/OfflinePecRecap';
import { OfflinePecSecondStep } from './pages/OfflinePecSecondStep';
import { OfflinePecSuccessPage } from './pages/OfflinePecSuccessPage';
import { OfflinePecThirdStep } from './pages/OfflinePecThirdStep';
import { PecOfflineInfo } from './pages/PecOfflineInfo';
import { OfflinePecHeader } from './parts/OfflinePecHeader';
import { OfflinePecTopHeader } from './parts/OfflinePecTopHeader';
import type { PecOffline } from './usePecOffline';

type Props = { pec: PecOffline; componentId: string; showCancelPopUp: () => void };

/** The page of the step that the visitor has reached. */
export function OfflinePecStep({ pec, componentId, showCancelPopUp }: Props) {
  const { journey } = pec;
  switch (journey.step) {
    case 'info':
      return (
        <OfflinePecHeader popToPreviousPage={pec.popToPreviousPage}>
          <LoadingIndicator isLoading={pec.isLoadingForm}>
            <PecOfflineInfo startPecRequest={pec.startPecRequest} />
          </LoadingIndicator>
        </OfflinePecHeader>
      );
    case 'phone':
      // `cancel` is there during an edit alone, where it puts the old number back and returns to
      // the recap. On the first way through it is undefined.
      return (
        <OfflinePecHeader
          popToPreviousPage={pec.popToPreviousPage}
          cancel={journey.isUpdating ? journey.leaveEdit : undefined}
        >
          <OfflinePecPhoneNumberStep pec={pec} componentId={componentId} />
        </OfflinePecHeader>
      );
    case 'existedClient':
      return <ExistedClient journey={journey} componentId={componentId} />;
    case 'recap':
      return <OfflinePecRecap pec={pec} />;
    case 'success':
      return <OfflinePecSuccessPage id={pec.idPec} />;
  }
  // The cases above have all returned, so the type of `journey.step` is narrowed to these three
  // keys; a new step needs a case or an entry here. The values are module-level components, so
  // typing, which renders again, keeps the same page mounted and the focus in its field.
  const Step = {
    identity: OfflinePecFirstStep,
    service: OfflinePecSecondStep,
    documents: OfflinePecThirdStep,
  }[journey.step];
  return (
    <>
      <OfflinePecTopHeader
        step={journey.step}
        titleRef={journey.titleRef}
        isUpdating={journey.isUpdating}
        backToPreviousStep={journey.back}
        cancel={journey.isUpdating ? journey.leaveEdit : showCancelPopUp}
      />
      <Step pec={pec} />
    </>
  );
}
