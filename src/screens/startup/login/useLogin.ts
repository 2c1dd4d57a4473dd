/*
 * Holds the state of the login screen and runs every way of logging in. Typed and biometric
 * credentials meet in connect, which validates them before loginKeycloak sends them; the outcome
 * then leads to the member's record and home screen, to another screen, or to errors under the
 * fields. All changes go through one merging reducer, so each step names just the fields it
 * touches. Stored values are read when the screen starts and again on the way back to the welcome
 * view.
 */
import { useEffect, useEffectEvent, useReducer } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { translate } from '../../../core/i18n/translate';
import { navigate, navigationType, type ScreenProps } from '../../../core/navigation/navigate';
import { ScreenNames } from '../../../core/navigation/ScreenNames';
import { type Requests, useRequests } from '../../../core/requests/useRequests';
import type { Adherent } from '../../../core/server/records/member';
import { homeOf, mayEnter } from '../../../core/session/memberAccess';
import { listenToBackButton } from '../../../platform/backButton';
import { dropLogin } from '../../../shared/login/dropLogin';
import { loadMember } from '../../../shared/login/loadMember';
import { rememberedMember } from '../../../shared/login/rememberedMember';
import { type LoginOutcome, logIn } from './logIn';
import { loginFormValidator } from './loginFormValidator';
import {
  emptyForm,
  type InputError,
  initialState,
  type LoginFields,
  type LoginState,
  noCard,
} from './loginState';
import { releaseCredentials } from './releaseCredentials';
import { getStoredUserName, optionalShortcuts } from './storedValues';

export type LoginProps = ScreenProps<'Login'>;

type Credentials = Pick<LoginFields, 'username' | 'password'>;

/**
 * The contract type decides which home becomes the new root.
 */
const navigateToDashboard = ({ contractType }: Adherent) =>
  navigate(navigationType.setRoot, homeOf(contractType));

/** Logs members in, and remembers the last one who asked for it. */
export function useLogin({ componentId, data, otherData }: LoginProps, { load, send }: Requests) {
  // Merges into the state as it is when the change arrives, not as it was when a request began. An
  // answer that comes late thus overwrites its own fields and leaves alone what was typed
  // meanwhile. The merge is shallow: inputError is replaced as a whole.
  const [state, change] = useReducer(
    (before: LoginState, changes: Partial<LoginState>) => ({ ...before, ...changes }),
    initialState,
  );
  // What the phone does by itself shows no spinner.
  const { load: readPhone, send: askPhone } = useRequests();

  useEffect(() => {
    // The order of the spreads matters. A remembered member brings showKeycloakView: true, which
    // must come after Boolean(data) to win over it; a phone number handed over by another screen
    // brings none, so there data decides.
    const read = async () => ({
      ...(await optionalShortcuts()),
      showKeycloakView: Boolean(data),
      ...(await getStoredUserName(otherData)),
    });
    readPhone('stored values', read, change);
  }, [readPhone, data, otherData]);

  const updateInputErrorState = (inputError: InputError) => change({ inputError });

  // Handed to the screens that change a password. It empties the field, since what was typed there
  // is the old password, and brings up the form for the new one.
  const onResetPwdSuceess = () => change({ showKeycloakView: true, password: null });

  // Second half of a login, started once the credentials are accepted: fetches the record, then
  // moves to the home screen.
  const getUserInfo = () =>
    load('login', () => loadMember(mayEnter), navigateToDashboard, dropLogin);

  // Takes the credentials as arguments but rememberMe from the state, because biometric login
  // supplies the first two and not the third.
  function loginKeycloak(username: string, password: string) {
    const { rememberMe } = state;
    const follow = (outcome: LoginOutcome) => {
      switch (outcome) {
        case 'loggedIn':
          getUserInfo();
          return fireTag(AnalyticsTags.connecting);
        case 'emailLogin':
          navigate(
            navigationType.push,
            ScreenNames.updateAccountScreen,
            componentId,
            undefined,
            password,
          );
          return fireTag(AnalyticsTags.connecting);
        case 'temporaryPassword':
          return navigate(
            navigationType.push,
            ScreenNames.changeTemporaryPasswordScreen,
            componentId,
            username,
            password,
            onResetPwdSuceess,
          );
        case 'invalidCredentials': {
          const fault = translate('login_keycloak_error');
          // The outcome doesn't tell which of the two is wrong, so both fields get the same text.
          return updateInputErrorState({ username: fault, password: fault });
        }
      }
    };
    send('login', () => logIn({ username, password, rememberMe }), follow, dropLogin);
  }

  // The validator reports errors into the state, also when there are none, which clears those of
  // the last try. The extra test for username and password narrows them from nullable to string,
  // as the validator returns a plain boolean. Spaces around the username are dropped; the password
  // goes out exactly as typed.
  function connect({ username, password }: Credentials) {
    const isValid = loginFormValidator.formValidator({ username, password }, updateInputErrorState);
    if (isValid && username && password) loginKeycloak(username.trim(), password);
  }

  function connectWithSensor() {
    const release = () => {
      fireTag(AnalyticsTags.biometryLogin);
      return releaseCredentials();
    };
    // Null means that the sensor did not recognise the member: form and errors stay as they are.
    // Otherwise the credentials are passed on directly, because change takes effect with the next
    // render and state still holds the old fields here.
    const use = (credentials: Credentials | null) => {
      if (!credentials) return;
      // The card may be that of another member.
      const card = credentials.username === state.username ? {} : noCard;
      change({ ...credentials, ...card });
      connect(credentials);
    };
    askPhone('credentials', release, use, () => undefined);
  }

  /** Back to the welcome view. Who is not remembered leaves nothing behind. */
  async function resetState() {
    // Read afresh, as the login screen may have been open since the last read. Nobody remembered
    // and the box not ticked: emptyForm wipes the fields but not the shortcuts, which it doesn't
    // contain. Box ticked but nothing stored: spreading null adds nothing, so the form stays as
    // typed. showKeycloakView comes last because the stored values may carry true.
    const stored = await getStoredUserName(otherData);
    const kept = state.rememberMe || stored ? stored : emptyForm;
    change({ ...kept, showKeycloakView: false });
  }

  // A phone's button puts the app aside as it is; a browser's Back would end it.
  const leaveForm = useEffectEvent(resetState);
  // Null, before the stored values are read, counts as not shown. The effect event sees the latest
  // state, so typing does not make the effect subscribe again.
  const isFormShown = state.showKeycloakView === true;
  useEffect(() => {
    if (isFormShown) return listenToBackButton(() => void leaveForm(), 'page');
  }, [isFormShown]);

  // The stored card goes first: if removing it fails, the screen keeps showing the member.
  async function removeStoredUserData() {
    await rememberedMember.removeCard();
    change({ ...noCard, rememberMe: false, username: null });
  }

  return {
    state,
    showKeycloakView: () => change({ showKeycloakView: true }),
    // The type of value follows the field: rememberMe takes a boolean, username a string or null.
    // Errors already shown stay until the next validation.
    onChange: <Name extends keyof LoginFields>(name: Name, value: LoginFields[Name]) =>
      change({ [name]: value }),
    onConnectPress: () => connect(state),
    onBiometricPress: connectWithSensor,
    onBackPressed: resetState,
    onRemoveUserData: removeStoredUserData,
    changePwd() {
      fireTag(AnalyticsTags.forgotPasswordButton);
      navigate(
        navigationType.push,
        ScreenNames.forgotPassword,
        componentId,
        undefined,
        undefined,
        onResetPwdSuceess,
      );
    },
  };
}
