/*
 * Picks one of five form fields by `type` and hands it all the props it was given. It keeps no
 * state, so a change goes straight from the field to the owner's callback.
 */
import { InputTypes } from './InputTypes';
import { DateField, type DateFieldProps } from './lhInputs/DateField';
import { DropdownField, type DropdownFieldProps } from './lhInputs/DropdownField';
import { PasswordField, type PasswordFieldProps } from './lhInputs/PasswordField';
import { TextArea, type TextAreaProps } from './lhInputs/TextArea';
import { TextField, type TextFieldProps } from './lhInputs/TextField';

/**
 * Ties each type to the props of its field, so that `minDays`, for example, is demanded with a
 * date picker and not with a password.
 */
export type LHInputsProps =
  | ({ type: typeof InputTypes.defaultInput } & TextFieldProps)
  | ({ type: typeof InputTypes.datePicker } & DateFieldProps)
  | ({ type: typeof InputTypes.password } & PasswordFieldProps)
  | ({ type: typeof InputTypes.dropdown } & DropdownFieldProps)
  | ({ type: typeof InputTypes.textArea } & TextAreaProps);

/** The field of most forms. Its owner holds the value and the error. */
export function LHInputs(props: LHInputsProps) {
  // Switching on `props.type` narrows `props` as a whole, which the spreads below rely on.
  switch (props.type) {
    case InputTypes.defaultInput:
      return <TextField {...props} />;
    case InputTypes.datePicker:
      return <DateField {...props} />;
    case InputTypes.password:
      return <PasswordField {...props} />;
    case InputTypes.dropdown:
      return <DropdownField {...props} />;
    case InputTypes.textArea:
      return <TextArea {...props} />;
    default:
      return null;
  }
}
