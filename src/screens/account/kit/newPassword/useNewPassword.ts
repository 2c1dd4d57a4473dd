import { type Rules, useForm } from '../../../../core/forms/useForm';
import { inputValidator } from '../../../../ui/validators/inputValidator';

type Fields = {
  passwordValue: string | null;
  confirmPasswordValue: string | null;
  /** True masks the field. */
  showPassword: boolean;
  showConfirmPassword: boolean;
};

const initial: Fields = {
  passwordValue: null,
  confirmPasswordValue: null,
  showPassword: true,
  showConfirmPassword: true,
};

const rules: Rules<Fields> = {
  passwordValue: inputValidator.password,
  confirmPasswordValue: (value, { passwordValue }) =>
    inputValidator.retapedPassword(value, passwordValue),
};

/** A password that is being chosen, and typed twice. */
export function useNewPassword() {
  const { form, inputError, onChange, passes } = useForm(initial);
  return {
    form,
    inputError,
    onChange,
    /** Both were typed into: the button looks ready. */
    isReady: form.passwordValue !== null && form.confirmPasswordValue !== null,
    /** Hands the password over if it keeps the rules; else their messages show. */
    confirm(use: (password: string) => void) {
      if (passes(rules) && form.passwordValue !== null) use(form.passwordValue);
    },
  };
}

export type NewPassword = ReturnType<typeof useNewPassword>;
