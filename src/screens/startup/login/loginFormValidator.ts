import { inputValidator } from '../../../ui/validators/inputValidator';
import type { InputError, LoginFields } from './loginState';

type Credentials = Pick<LoginFields, 'username' | 'password'>;

export const loginFormValidator = {
  /** Says whether the form may be sent, and hands over what is wrong with each field. */
  formValidator(
    { username, password }: Credentials,
    updateInputErrorState: (inputError: InputError) => void,
  ): boolean {
    const inputError = {
      username: inputValidator.GsmPhoneNumber(username),
      password: inputValidator.defaultInput(password),
    };
    updateInputErrorState(inputError);
    return inputError.username === null && inputError.password === null;
  },

  /** Both fields have been typed into: the button looks ready. */
  statesNotEmpty: ({ username, password }: Credentials) => username !== null && password !== null,
};
