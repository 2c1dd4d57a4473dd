/*
 * Draws the current step of a prior-approval request out of the state and actions gathered in
 * `pec`. Success is answered first, with a page that has no head. The other steps share a head
 * with back and cancel, and the body below it depends on the step. The form and documents bodies
 * also need a chosen beneficiary, so without one just the head is drawn.
 */
import { translate } from '../../../core/i18n/translate';
import { JourneyHead } from '../../../ui/pages/JourneyHead';
import { JourneyTitle } from '../../../ui/pages/JourneyTitle';
import { BenifitsList } from './BenifitsList';
import { PecInfosForm } from './PecInfosForm';
import { SuccessScreen } from './SuccessScreen';
import { UploadDocs } from './UploadDocs';
import type { CreatePec } from './useCreatePec';

type Props = {
  pec: CreatePec;
  cancel: () => void;
  /** Opens the recap. */
  submit: () => void;
};

/** The view of the step that the member has reached. */
export function PecStep({ pec, cancel, submit }: Props) {
  const { journey, member, choice, prestationTypes } = pec;
  const { step, titleRef, form } = journey;
  // Returning here also narrows `step`: `subtitles` has no entry for success, so the lookup below
  // would not type-check before this line.
  if (step === 'success') {
    return <SuccessScreen numeroDeclaration={pec.numeroDeclaration} refreshPecList={pec.finish} />;
  }
  // Built once because its place varies: the documents step hands it to `UploadDocs`, where it
  // scrolls with the content, and the others keep it in the head. Either way `titleRef` lands on a
  // single title.
  const title = (
    <JourneyTitle
      ref={titleRef}
      line={translate('create_pec_title')}
      title={translate(subtitles[step])}
    />
  );
  return (
    <>
      <JourneyHead back={choice.previousStep} cancel={form.selectedBenifit ? cancel : undefined}>
        {step !== 'documents' && title}
      </JourneyHead>
      {step === 'benifit' && (
        <BenifitsList
          family={prestationTypes && member}
          selectedBenifit={form.selectedBenifit}
          selectBenifit={choice.selectBenifit}
        />
      )}
      {step === 'form' && form.selectedBenifit && (
        <PecInfosForm
          selectedBenifit={form.selectedBenifit}
          avatar={member.avatar}
          items={prestationTypes ?? []}
          form={form}
          inputError={journey.inputError}
          onChange={journey.onChange}
          continuePress={pec.continuePress}
        />
      )}
      {step === 'documents' && form.selectedBenifit && (
        <UploadDocs
          title={title}
          benifit={form.selectedBenifit}
          avatar={member.avatar}
          form={form}
          prestationType={pec.prestationType}
          uploads={pec.uploads}
          canSubmit={pec.canSubmit}
          submit={submit}
        />
      )}
    </>
  );
}

const subtitles = {
  benifit: 'create_pec_sub_title_first_step',
  form: 'create_pec_sub_title_second_step',
  documents: 'create_pec_sub_title_third_step',
} as const;
