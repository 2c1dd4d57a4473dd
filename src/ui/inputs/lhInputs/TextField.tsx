import type { ReactNode, Ref } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  Text,
  type TextInputInstance,
  type TextStyle,
  View,
} from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { partIds } from '../../partIds';
import { spokenText } from '../../styledText/runs';
import { FieldButton } from '../parts/FieldButton';
import { FieldEnd } from '../parts/FieldEnd';
import { TextEntry } from '../parts/TextEntry';
import { Labelled, type LabelledProps } from './Labelled';
import { borderOf, fieldHeight, look } from './look';

/** A button that empties the field: whoever asks for it says how. */
type Clearing =
  | { cancelButton: boolean; deleteText: () => void }
  | { cancelButton?: undefined; deleteText?: undefined };

export type TextFieldProps = LabelledProps &
  Clearing & {
    value: string | null;
    onChange: (text: string) => void;
    /** Read out where the field's label stands elsewhere. */
    'aria-label'?: string;
    placeholder?: string;
    maxLength?: number;
    /** Brings any way to write a number into its ten digits. */
    isPhoneNumber?: boolean;
    /** Without capitals and corrections. */
    isEmail?: boolean;
    /** Off where a list is searched: phones correct names, and put a blank after a suggested one. */
    autoCorrect?: boolean;
    keyboardType?: KeyboardTypeOptions;
    /** A green border once the field is filled and has no error. */
    greenBorder?: boolean;
    /** Shows the currency at the end of the field. */
    isFrais?: boolean;
    /** Stands before the text. */
    LeftIcon?: ReactNode;
    editable?: boolean;
    multiline?: boolean;
    autoFocus?: boolean;
    inputRef?: Ref<TextInputInstance>;
    onSubmitEditing?: () => void;
    /** Applied last to the field, for example the height of one with several lines. */
    style?: StyleProp<TextStyle>;
  };

export function TextField(props: TextFieldProps) {
  const { value, inputError, LeftIcon, multiline, isFrais } = props;
  const idOf = partIds(props.accessibilityLabel);
  const name = props['aria-label'] ?? (props.label && spokenText(props.label));
  const hasClearButton = !!props.cancelButton && !!value;
  return (
    <Labelled {...props}>
      <View>
        <TextEntry
          value={value}
          onChange={props.onChange}
          onSubmit={props.onSubmitEditing}
          inputRef={props.inputRef}
          placeholder={props.placeholder}
          maxLength={props.maxLength}
          isPhoneNumber={props.isPhoneNumber}
          isEmail={props.isEmail}
          autoCorrect={props.autoCorrect}
          keyboardType={props.keyboardType}
          editable={props.editable}
          multiline={multiline}
          autoFocus={props.autoFocus}
          isWrong={!!inputError}
          accessibilityLabel={name}
          testID={idOf('_input')}
          style={[
            look.field,
            look.text,
            !!LeftIcon && styles.afterIcon,
            { paddingEnd: scale(16 + (isFrais ? 40 : 0) + (hasClearButton ? 20 : 0)) },
            multiline && styles.lines,
            borderOf(inputError, props.greenBorder && !!value),
            props.editable === false && styles.fixed,
            props.style,
          ]}
        />
        {!!LeftIcon && <View style={styles.icon}>{LeftIcon}</View>}
        {isFrais && (
          <FieldEnd height={fieldHeight} inset={scale(hasClearButton ? 35 : 15)}>
            <Text style={styles.currency} testID={idOf('_type')}>
              {translate('currency_type')}
            </Text>
          </FieldEnd>
        )}
        {hasClearButton && (
          <FieldEnd height={fieldHeight} inset={scale(10)}>
            <FieldButton
              icon="close-circle"
              size={15}
              color={color.gray2}
              onPress={props.deleteText}
              action={translate('delete')}
              fieldName={name}
              testID={idOf('_cancel')}
            />
          </FieldEnd>
        )}
      </View>
    </Labelled>
  );
}

const styles = StyleSheet.create({
  icon: {
    position: 'absolute',
    top: 0,
    start: scale(10),
    height: fieldHeight,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  afterIcon: { paddingStart: scale(32) },
  // Only to be read: no field.
  fixed: {
    paddingHorizontal: 0,
    paddingEnd: 0,
    borderColor: color.transparent,
    backgroundColor: color.transparent,
  },
  lines: { paddingVertical: scale(12), textAlignVertical: 'top' },
  currency: { ...font.semiBold, fontSize: scale(17), color: color.woodSmoke },
});
