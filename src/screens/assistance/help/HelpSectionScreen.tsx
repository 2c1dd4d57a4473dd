/*
 * Leads the member from the question through the choice of contact to the confirmation.
 * `useHelpSection` supplies the form, the step and the handlers, and `Steps` draws them:
 * `FirstForm` at step 1, `SecondForm` at step 2, `SentPage` at step 3. Both forms and the dialog
 * report edits through the same `onChange`, so a number changed in the dialog comes back to the
 * second form through `contact`.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AdviserPicture } from '../../../assets/assistance/AdviserPicture';
import { translate } from '../../../core/i18n/translate';
import { maintenanceModuleNames } from '../../../core/services/maintenanceModuleNames';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { ModuleGate } from '../../../shared/maintenance/ModuleGate';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { RequestError } from '../../../ui/errors/RequestError';
import { Settling } from '../../../ui/layer/Settling';
import { useTitleFocus } from '../../../ui/layer/useTitleFocus';
import { JourneyTitle } from '../../../ui/pages/JourneyTitle';
import { successTexts } from '../../../ui/pages/SuccessPage';
import { FormPage } from '../kit/FormPage';
import { SentPage } from '../kit/SentPage';
import { FirstForm } from './FirstForm';
import { SecondForm } from './SecondForm';
import { StepperView } from './StepperView';
import { type InputToUpdate, UpdateModal } from './UpdateModal';
import { type HelpSectionProps, useHelpSection } from './useHelpSection';

/** Where a member asks the insurer something, or complains. */
export function HelpSectionScreen(props: HelpSectionProps) {
  // Called above the gate, so the state of the hook belongs to the screen and outlives `Steps` if
  // the gate takes that away.
  const help = useHelpSection(props);
  return (
    <ModuleGate module={maintenanceModuleNames.needHelp} componentId={props.componentId}>
      <Steps help={help} />
    </ModuleGate>
  );
}

function Steps({ help }: { help: ReturnType<typeof useHelpSection> }) {
  const { step, form, contact, onChange } = help;
  // The open dialog, or null for none. `SecondForm` sets it, but it lives here because
  // `UpdateModal` stands outside the part that is rebuilt at each step.
  const [inputToUpdate, setInputToUpdate] = useState<InputToUpdate | null>(null);
  const questionRef = useTitleFocus(step);

  // The key makes React mount a new page when the step changes; from 1 to 2 the same `FormPage`
  // would otherwise be kept, with its scroll position. State local to a page is lost with it, so
  // what must last belongs in `help`. The dialog, survey, loading indicator and request errors
  // follow the Fragment and stay mounted through all steps.
  return (
    <View style={styles.screen}>
      {/* Each step begins at its top. */}
      <Fragment key={step}>
        {step === 3 ? (
          <SentPage
            title="help_section_success_title"
            message="help_section_success_message"
            button="help_section_success_button"
            onPress={help.finish}
          >
            {help.reference !== '' && (
              <Text style={[successTexts.text, font.bold]}>
                {translate('help_section_success_reference', help.reference)}
              </Text>
            )}
          </SentPage>
        ) : (
          <FormPage
            back={help.onBackPressed}
            progress={<StepperView step={step} />}
            title={
              <JourneyTitle
                line={translate('help_section_sub_title')}
                title={translate('help_section_title')}
                letters="asWritten"
              />
            }
            introduction={translate(questions[step])}
            introductionRef={questionRef}
            inputError={help.inputError}
          >
            {step === 1 ? (
              <FirstForm
                form={form}
                inputError={help.inputError}
                isAboutFolder={help.isAboutFolder}
                selectObject={help.selectObject}
                onChange={onChange}
                onButtonPress={help.showChannels}
              />
            ) : (
              <SecondForm
                form={form}
                contact={contact}
                onChange={onChange}
                showUpdateFormInput={setInputToUpdate}
                onButtonPress={help.assistanceRequest}
              />
            )}
            <AdviserPicture width={scale(190)} height={scale(147)} style={styles.picture} />
          </FormPage>
        )}
        <Settling />
      </Fragment>
      <UpdateModal
        inputToUpdate={inputToUpdate}
        contact={contact}
        onChange={onChange}
        close={() => setInputToUpdate(null)}
      />
      {help.survey}
      <LoadingIndicator isLoading={help.isLoading} />
      <RequestError requests={help} />
    </View>
  );
}

/**
 * Step 3 has no entry: it takes the `SentPage` branch, so `questions[step]` is read only for 1 and
 * 2.
 */
const questions = {
  1: 'help_section_first_step_title',
  2: 'help_section_second_step_title',
} as const;

/**
 * `marginTop: 'auto'` takes up the free height, which puts the picture at the bottom of a short
 * form and right after a long one.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  picture: { alignSelf: 'flex-end', marginTop: 'auto' },
});
