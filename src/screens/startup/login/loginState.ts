import type { PrincipalBenifitInfos } from '../../../shared/login/rememberedMember';

type Nullable<Fields> = { [Name in keyof Fields]: Fields[Name] | null };

export type InputError = { username: string | null; password: string | null };

/** What the member changes himself. */
export type LoginFields = {
  username: string | null;
  password: string | null;
  hidePassword: boolean;
  rememberMe: boolean;
};

/** The form of the credential view, and the remembered member whose card takes its phone field. */
export type LoginForm = LoginFields & Nullable<PrincipalBenifitInfos> & { inputError: InputError };

export const noCard: Nullable<PrincipalBenifitInfos> = {
  adherentName: null,
  adherentSexe: null,
  adherentPhoneNumber: null,
  avatar: null,
};

export const emptyForm: LoginForm = {
  username: null,
  password: null,
  hidePassword: true,
  rememberMe: false,
  inputError: { username: null, password: null },
  ...noCard,
};

export const hasCard = (form: LoginForm) =>
  Boolean(form.adherentName || form.adherentSexe || form.adherentPhoneNumber);

export type LoginState = LoginForm & {
  /** The credential view instead of the welcome view; null until the stored values are read. */
  showKeycloakView: boolean | null;
  showPecOffline: boolean;
  showBloodCenters: boolean;
};

export const initialState: LoginState = {
  ...emptyForm,
  showKeycloakView: null,
  showPecOffline: false,
  showBloodCenters: false,
};
