/*
 * Collects the kind of request, a folder number where it applies, and the message. Every field
 * takes its value from `form` and sends edits up through `selectObject` and `onChange`, so nothing
 * is stored here. The folder field appears for a given folder, where it can't be edited, or once
 * the object is 'REC'. `step1StatesNotEmpty` decides how the button looks, and its press goes to
 * `onButtonPress`.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { InputError } from '../../../core/forms/useForm';
import { translate } from '../../../core/i18n/translate';
import type { HelpRequest } from '../../../core/server/records/assistance';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { GreenButton } from '../../../ui/buttons/GreenButton';
import { ChoiceField } from '../../../ui/inputs/ChoiceField';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { LHInputs } from '../../../ui/inputs/LHInputs';
import { FormPanel } from '../../../ui/pages/FormPanel';
import { globalConstant, type HelpForm, step1StatesNotEmpty } from './helpRules';

type Props = {
  form: HelpForm;
  /**
   * Only `object` and `message` are read from it, the same two fields that `firstStepRules`
   * checks.
   */
  inputError: InputError<HelpForm>;
  /** The folder is given and stays. */
  isAboutFolder: boolean;
  /**
   * Gets the code of the choice. 'REC' brings in the folder field, and a change back to 'INF'
   * removes it unless `isAboutFolder` is set.
   */
  selectObject: (object: HelpRequest['type']) => void;
  /**
   * Gets the field's name with its text. Once `message` is no longer null it counts as filled for
   * `step1StatesNotEmpty`, however short it is; the least length of 10 is left to
   * `firstStepRules`.
   */
  onChange: (field: 'folderNumber' | 'message', text: string) => void;
  onButtonPress: () => void;
};

/** What the member wants to know, or to complain about. */
export const FirstForm = ({ form, inputError, isAboutFolder, onChange, ...props }: Props) => (
  <>
    <FormPanel>
      <ChoiceField
        label={translate('help_section_object_input_label')}
        choices={[
          { code: 'INF', label: translate('help_section_object_information') },
          { code: 'REC', label: translate('help_section_object_reclamation') },
        ]}
        value={form.object}
        onChange={props.selectObject}
        placeholder={translate('help_section_object_placeholder')}
        sheetTitle={translate('help_section_object_input_title')}
        inputError={inputError.object}
        testID="help_section_object"
      />
      {(isAboutFolder || form.object === 'REC') && (
        <LHInputs
          type={InputTypes.defaultInput}
          label={translate('help_section_folder_number_input')}
          value={form.folderNumber}
          onChange={(text) => onChange('folderNumber', text)}
          editable={!isAboutFolder}
          greenBorder
          accessibilityLabel="help_section_folder_number"
        />
      )}
      <View>
        <LHInputs
          type={InputTypes.defaultInput}
          label={translate('help_section_first_message_input')}
          value={form.message}
          onChange={(text) => onChange('message', text)}
          inputError={inputError.message}
          multiline
          maxLength={globalConstant.helpSectionMessageMaxLength}
          greenBorder
          style={styles.message}
          accessibilityLabel="help_section_message"
        />
        <Text style={styles.counter}>
          {`${form.message?.length ?? 0}/${globalConstant.helpSectionMessageMaxLength}`}
        </Text>
      </View>
    </FormPanel>
    <GreenButton
      title={translate('continue')}
      isReady={step1StatesNotEmpty(form)}
      onPress={props.onButtonPress}
      testID="help_section_continue"
    />
  </>
);

/**
 * The counter reads 0/500 while the message is null. It counts by `length`, in UTF-16 units, so
 * many emoji add two or more.
 */
const styles = StyleSheet.create({
  message: { height: scale(140), ...font.medium, fontSize: scale(15) },
  counter: {
    alignSelf: 'flex-end',
    marginTop: scale(6),
    ...text.caption,
  },
});
