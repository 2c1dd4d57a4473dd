/*
 * Draws the login form from `state` and keeps no values of its own: each edit goes out through
 * `onChange` and comes back as new state. `hasCard` picks between two shapes, the saved member's
 * card with a password field, or a remember-me switch with both fields. A fault in either field
 * shows one badge and marks the fields that are drawn. The password can be submitted from its
 * keyboard or with the button, and both call the same handler.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, Text, type TextInputInstance, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { LiveText } from '../../../ui/basics/LiveText';
import { LHStyledButton } from '../../../ui/buttons/LHStyledButton';
import { Icon } from '../../../ui/icon/Icon';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { ZaziDorivInput } from '../../../ui/inputs/ZaziDorivInput';
import { spokenText } from '../../../ui/styledText/runs';
import { StyledText } from '../../../ui/styledText/StyledText';
import { Switch } from '../kit/Switch';
import { BiometricLogin } from './BiometricLogin';
import { loginFormValidator } from './loginFormValidator';
import { hasCard, type LoginFields, type LoginForm } from './loginState';
import { SavedUserCard } from './SavedUserCard';

export type LoginPanelProps = {
  state: LoginForm;
  /**
   * The generic ties the value to the name: `'rememberMe'` takes a boolean and `'username'` takes
   * text, so a mismatched pair does not compile.
   */
  onChange: <Name extends keyof LoginFields>(name: Name, value: LoginFields[Name]) => void;
  onConnectPress: () => void;
  onBiometricPress: () => void;
  onRemoveUserData: () => void;
};

/** The form itself, for a remembered member without the phone number. */
export function LoginPanel({ state, onChange, ...actions }: LoginPanelProps) {
  // Lets the username field pass the focus on when it is submitted. With a card there is no such
  // field, and the ref is only attached.
  const passwordField = useRef<TextInputInstance>(null);
  const isRemembered = hasCard(state);
  // The first fault that is not null counts for the whole form: null for the username and `'faux'`
  // for the password give `'faux'`, and both fields are marked. Which of the two was wrong is
  // therefore not told apart.
  const inputError = state.inputError.username ?? state.inputError.password;
  return (
    <View style={styles.panel}>
      {isRemembered ? (
        <SavedUserCard
          adherentName={state.adherentName}
          adherentSexe={state.adherentSexe}
          adherentPhoneNumber={state.adherentPhoneNumber}
          avatar={state.avatar}
          onRemoveStoredData={actions.onRemoveUserData}
        />
      ) : (
        <RememberMe
          isSelected={state.rememberMe}
          onPress={() => onChange('rememberMe', !state.rememberMe)}
        />
      )}
      <View style={styles.dividing}>
        <Divider height={1} color={color.white30Opacity} />
        {inputError && <ErrorBadge />}
      </View>
      {!isRemembered && (
        <Field label={translate('login_keycloak_username')}>
          {(label) => (
            <ZaziDorivInput
              type={InputTypes.defaultInput}
              value={state.username}
              onChange={(text) => onChange('username', text)}
              isPhoneNumber
              autoComplete="username"
              onSubmit={() => passwordField.current?.focus()}
              inputError={inputError}
              hideErrorLabel
              aria-label={label}
            />
          )}
        </Field>
      )}
      <Field label={translate('login_keycloak_password')}>
        {(label) => (
          <ZaziDorivInput
            type={InputTypes.password}
            inputRef={passwordField}
            value={state.password}
            onChange={(text) => onChange('password', text)}
            onSubmit={actions.onConnectPress}
            showInputValue={state.hidePassword}
            showInputText={() => onChange('hidePassword', !state.hidePassword)}
            inputError={inputError}
            hideErrorLabel
            aria-label={label}
          />
        )}
      </Field>
      <ConnectButton
        isReady={loginFormValidator.statesNotEmpty(state)}
        onPress={actions.onConnectPress}
      />
      <BiometricLogin onPress={actions.onBiometricPress} />
    </View>
  );
}

type RememberMeProps = { isSelected: boolean; onPress: () => void };

/**
 * The same text is drawn and given to the switch as its accessibility label, so what is read out
 * cannot drift from what is seen.
 */
function RememberMe(props: RememberMeProps) {
  const label = translate('login_keycloak_remember_me');
  return (
    <Switch {...props} accessibilityLabel={label}>
      <Text style={styles.rememberLabel}>{label}</Text>
    </Switch>
  );
}

/**
 * Mounted only while there is a fault. Its sentence is fixed: the fault's own text decides whether
 * the badge appears, not what it says, which is why the inputs are told to hide their error
 * labels.
 */
const ErrorBadge = () => (
  <View style={styles.badge} role="alert">
    <Icon name="alert-circle-outline" size={scale(18)} color={color.white} />
    <LiveText style={styles.badgeText}>{translate('login_keycloak_error')}</LiveText>
  </View>
);

type FieldProps = {
  /** A star marks it as required. */
  label: string;
  /** Receives the label as it is read out. */
  children: (label: string) => ReactNode;
};

/**
 * The label may carry a `star` tag, which `StyledText` colours. The input gets the text from
 * `spokenText` instead, through the function passed as `children`, so that it can serve as
 * `aria-label`.
 */
const Field = ({ label, children }: FieldProps) => (
  <View style={styles.field}>
    <StyledText text={label} tagStyles={{ star: styles.star }} style={styles.label} />
    {children(spokenText(label))}
  </View>
);

/**
 * `isReady` changes the colours only. A press is passed on either way, so `onConnectPress` also
 * has to cope with empty fields.
 */
const ConnectButton = ({ isReady, onPress }: { isReady: boolean; onPress: () => void }) => {
  const ground = isReady ? color.forestGreen : color.lightSilver;
  return (
    <LHStyledButton
      title={translate('login_keycloak_connect')}
      titleColor={isReady ? color.white : color.mineShaft}
      backgroundColor={ground}
      borderColor={ground}
      height={scale(48)}
      onPress={onPress}
    />
  );
};

/**
 * Shared by the panel's gap and the negative margins of `dividing`, which have to cancel out.
 * Between the rows around the line this leaves 16 − 16 + 58 − 16 + 16 = 58 scaled units; with the
 * gaps left in it would be 90.
 */
const panelGap = scale(16);

/**
 * `space-evenly` centres the line while it is alone and shares out the spare height once the badge
 * joins it. The height is a minimum, so a badge with large letters can still grow beyond it.
 */
const styles = StyleSheet.create({
  panel: {
    gap: panelGap,
    padding: scale(20),
    borderRadius: scale(20),
    backgroundColor: color.white20Opacity,
  },
  rememberLabel: {
    flex: 1,
    ...font.medium,
    fontSize: scale(15),
    color: color.white,
  },
  // Room for the badge: nothing below it moves away from a finger when it comes.
  dividing: {
    justifyContent: 'space-evenly',
    minHeight: scale(58),
    marginVertical: -panelGap,
    pointerEvents: 'none',
  },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    paddingVertical: scale(6),
    paddingHorizontal: scale(10),
    borderRadius: scale(10),
    backgroundColor: color.carnation,
  },
  badgeText: {
    flex: 1,
    ...font.semiBold,
    fontSize: scale(13),
    color: color.white,
  },
  field: { gap: scale(8) },
  label: text.onColor,
  star: { color: color.coralRed },
});
