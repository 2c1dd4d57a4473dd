import { View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { passwordRules } from '../../validators/fieldRules';
import { FieldButton } from './FieldButton';
import { FieldEnd } from './FieldEnd';
import { TextEntry, type TextEntryProps } from './TextEntry';

/** What the owner of a secret field says of its text. */
export type Masking = {
  /** True masks the text. */
  showInputValue: boolean;
  /** The eye was pressed: the owner turns `showInputValue` over. */
  showInputText: () => void;
  /** A password that is being chosen: the phone may propose one, and remembers it. */
  isNew?: boolean;
};

type Props = TextEntryProps & Masking & { height: number; eyeTestID?: string };

/** A secret text with the eye that shows it. */
export function PasswordEntry(props: Props) {
  const { showInputValue, showInputText, isNew, height, eyeTestID, style, ...entry } = props;
  return (
    <View>
      <TextEntry
        {...entry}
        isVerbatim
        secureTextEntry={showInputValue}
        autoComplete={isNew ? 'new-password' : 'current-password'}
        passwordRules={isNew ? passwordRules : undefined}
        autoCapitalize="none"
        autoCorrect={false}
        style={[style, { paddingEnd: scale(44) }]}
      />
      <FieldEnd height={height} inset={scale(15)}>
        <FieldButton
          icon={showInputValue ? 'eye-off' : 'eye'}
          size={15}
          color={color.grey}
          onPress={showInputText}
          action={translate('my_appointment_show_detail_button')}
          fieldName={props.accessibilityLabel}
          isOn={!showInputValue}
          testID={eyeTestID}
        />
      </FieldEnd>
    </View>
  );
}
