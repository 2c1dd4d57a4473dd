/*
 * Draws the step where the member adds his documents and then confirms the claim. The files and
 * the rules for sending come from `claim.uploads`; this component adds only two refs, one for the
 * help and one for the recap. The way to the server is: the continue button opens the recap, and
 * the recap's confirm button calls `claim.depositAmc`.
 */
import { useRef } from 'react';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { translate } from '../../../../core/i18n/translate';
import { windowDimensions } from '../../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { LHUploadFileCard } from '../../../../ui/documents/uploadCard/LHUploadFileCard';
import { InfoSheet } from '../../../../ui/infoSheet/InfoSheet';
import { Notice } from '../../../../ui/infoSheet/Notice';
import { DocumentsStep } from '../kit/DocumentsStep';
import type { CheckedForm } from '../kit/depositForm';
import { StepButton } from '../kit/StepButton';
import { AmcRecap } from './AmcRecap';
import { claimDeposit } from './claimDeposit';
import { filesInfo } from './filesInfo';
import type { AmcDeposit } from './useAmcDeposit';

/**
 * The form comes apart from `claim` because the parent has already checked it, while the one in
 * the journey may be incomplete by its type.
 */
type Props = { claim: AmcDeposit; form: CheckedForm };

/** The documents of the claim, and the recap that sends it. */
export function CreatAmcThirdStep({ claim, form }: Props) {
  const { uploads, member } = claim;
  // Null until the sheet is mounted, hence the `?.` at each use.
  const recap = useRef<BottomSheetHandle>(null);
  const help = useRef<BottomSheetHandle>(null);
  // The card and the recap take one flat list: slots with two files and one file would give three.
  // Adding goes to slot 0, which matches the single entry of `documents` in useAmcDeposit.
  const files = uploads.slots.flatMap((slot) => slot.files);

  // Passed to the button only while `canSend` is true; otherwise the button has no handler, so the
  // recap can't be opened from there.
  function openRecap() {
    recap.current?.open();
    fireTag(AnalyticsTags.amcDepotValidateDocument);
  }

  return (
    <DocumentsStep form={form} photo={member.avatar} kind={claimDeposit}>
      <Notice text={translate('create_amc_max_size_info')} />
      <LHUploadFileCard
        isAmc
        files={files}
        totalSize={uploads.totalSize}
        openInfo={() => help.current?.open()}
        onAddButtonPress={() => uploads.chooseSource(0)}
        onCancelPress={uploads.askToRemove}
        accessibilityLabel="amc_deposit_third_step_document_0"
      />
      <StepButton
        title="continue"
        isReady={uploads.canSend}
        onPress={uploads.canSend ? openRecap : undefined}
        testID="amc_deposit_third_step_continue"
      />
      <InfoSheet
        ref={help}
        title="sign_up_account_creation_info_sheet_title"
        tabs={filesInfo}
        height={windowDimensions.height * 0.9}
      />
      <AmcRecap
        ref={recap}
        form={form}
        photo={member.avatar}
        files={files}
        depositAmc={claim.depositAmc}
      />
    </DocumentsStep>
  );
}
