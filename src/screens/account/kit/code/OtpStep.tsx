/*
 * Draws the step in which a code from an SMS is typed, and holds no state of the code itself:
 * value, error, attempts and waiting time come in as props, and typing or asking for a new code
 * goes back out through callbacks. The number of attempts left decides what stands below the
 * cells. At 0 the way to ask for a new code gives way to a contact link; with any other value, or
 * none from the servers, it stays and opens when the waiting time is over.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NetworkIcon } from '../../../../assets/account/NetworkIcon';
import type { AnalyticsTag } from '../../../../core/analytics/AnalyticsTags';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { millisecondsToString } from '../../../../shared/maintenance/timeLeft';
import { Divider } from '../../../../ui/basics/Divider';
import { LiveText } from '../../../../ui/basics/LiveText';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';
import { StyledText } from '../../../../ui/styledText/StyledText';
import { NeedHelp } from '../page/NeedHelp';
import { StepTitle, StepTitleRef } from '../page/StepTitle';
import { CodeCells } from './CodeCells';
import type { OneTimeCode } from './useOneTimeCode';
import { useTimeLeft } from './useTimeLeft';

/**
 * Derived from what `useOneTimeCode` returns, so a screen can spread `otp` into the step as it is.
 * A field added to `otp` there becomes a required prop here.
 */
type Props = OneTimeCode['otp'] & {
  title: TextKey;
  /** Where the code went. */
  phoneNumber: string | null;
  /** What a tap on "Contactez-nous" is counted as. */
  helpEvent: AnalyticsTag;
};

/** Where the member types the code that came by SMS. */
export const OtpStep = ({ attempts, showRemainingAttemps, ...props }: Props) => (
  <View style={styles.step}>
    {/* The code's field takes the focus in its place. */}
    <StepTitleRef value={null}>
      <StepTitle text={translate(props.title)} testID="sign-up-otp-step-title" />
    </StepTitleRef>
    <StyledText
      text={translate(
        showRemainingAttemps
          ? 'sign-up-third-step-resend-info-text'
          : 'sign-up-third-step-info-text',
        props.phoneNumber,
      )}
      tagStyles={tags}
      style={styles.info}
      testID="sign-up-third-step-info-text"
    />
    <CodeCells
      value={props.codeVerifacationValue}
      onChange={props.onChangeOtpVerificationInput}
      isWrong={props.errorInput}
    />
    <View style={styles.messages}>
      {showRemainingAttemps && attempts != null && (
        <LiveText style={styles.message} role="alert" testID="sign_up_otp_exhausted_attempts">
          {attempts === 0
            ? translate('sign_up_otp_finished-attempts')
            : translate('sign_up_otp_exhausted_attempts', attempts)}
        </LiveText>
      )}
      {props.errorInput && (
        <View style={styles.invalid}>
          <Icon name="alert-circle" size={scale(18)} color={color.carnation} />
          <LiveText
            style={styles.message}
            role="alert"
            testID="sign_up_otp_invalid_verifaction_code"
          >
            {translate('sign_up_otp_invalid_verifaction_code')}
          </LiveText>
        </View>
      )}
    </View>
    <View style={styles.again}>
      {attempts === 0 ? (
        <NeedHelp event={props.helpEvent} ids={helpIds} />
      ) : (
        <Resend resendAt={props.resendAt} contDown={props.contDown} />
      )}
    </View>
    <Divider height={1} color={color.alto} />
    <View style={styles.network}>
      <NetworkIcon width={scale(32)} height={scale(32)} />
      <Text style={styles.networkText} testID="sign-up-third-step-network-info">
        {translate('sign-up-third-step-network-info')}
      </Text>
    </View>
  </View>
);

/** Asks for a new code, once the last one has had time to arrive. */
function Resend({ resendAt, contDown }: Pick<Props, 'resendAt' | 'contDown'>) {
  // `resendAt` is a moment on the clock, not a duration: a countdown of 60 is stored as now +
  // 60,000 ms, and 0 or any moment in the past gives 0 at once. The hook is called here rather
  // than in `OtpStep` so that its ticks redraw this part alone, not the cells. When help takes its
  // place, unmounting stops the interval.
  const timeLeft = useTimeLeft(resendAt);
  // The comparison with exactly 0 works because `useTimeLeft` never returns less, however late the
  // tick that finds the time over.
  const isAllowed = timeLeft === 0;
  // The time shown is rounded up to whole seconds: 59,400 ms left reads 01:00, and 1 ms left still
  // reads 00:01. Rounded down, it would read 00:00 for up to a second while the link is still
  // disabled.
  return (
    <>
      <View style={styles.resend}>
        <Text style={styles.question} testID="sign-up-third-step-no-recieved-verification-code">
          {translate('sign-up-third-step-no-recieved-verification-code')}
        </Text>
        <Touchable
          onPress={isAllowed ? contDown : undefined}
          disabled={!isAllowed}
          style={styles.link}
          testID="sign-up-third-step-resend-verification-code-button"
        >
          <Text
            style={[styles.linkText, isAllowed && styles.allowed]}
            testID="sign-up-third-step-resend-verification-code"
          >
            {translate('sign-up-third-step-resend-verification-code')}
          </Text>
        </Touchable>
      </View>
      {!isAllowed && (
        <View style={styles.wait} role="timer">
          <Text style={styles.time} testID="sign-up-third-step-formated-time">
            {millisecondsToString(Math.ceil(timeLeft / 1000) * 1000, '{m}:{s}')}
          </Text>
          <Text style={styles.unit} testID="sign-up-third-step-time-label">
            {translate('sign-up-third-step-time-label')}
          </Text>
        </View>
      )}
    </>
  );
}

/**
 * Read only when the step is drawn, by which time the module has been evaluated, so it can stand
 * below its use.
 */
const helpIds = {
  text: 'sign-up-third-step-need-help',
  link: 'sign-up-third-step-contact-us-button',
  label: 'sign-up-third-step-contact-us',
};

/**
 * Where a shared text style is spread in, a `lineHeight` after it wins, so that order matters.
 * `again` has a minimum height because its content changes: the timer goes when the wait is over,
 * and help may replace both. `allowed` only overrides the grey of `linkText`, and has to come
 * after it in the style list.
 */
const styles = StyleSheet.create({
  step: { gap: verticalScale(20) },
  info: {
    textAlign: 'center',
    ...text.softParagraph,
    lineHeight: scale(21),
  },
  // Room for both messages: nothing below moves when they come.
  messages: { alignItems: 'center', gap: scale(6), minHeight: scale(48) },
  message: { textAlign: 'center', ...font.bold, fontSize: scale(14), color: color.carnation },
  invalid: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  again: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(56),
  },
  resend: { gap: scale(4) },
  question: { ...font.medium, fontSize: scale(14), color: color.emperor },
  link: { alignSelf: 'flex-start', ...reach },
  linkText: {
    ...font.bold,
    fontSize: scale(16),
    textDecorationLine: 'underline',
    color: color.grey,
  },
  allowed: { color: color.forestGreen },
  wait: { alignItems: 'center' },
  time: {
    ...font.bold,
    fontSize: scale(26),
    // The seconds pass without a jolt.
    fontVariant: ['tabular-nums'],
    color: color.mineShaft,
  },
  unit: { ...font.medium, fontSize: scale(12), color: color.emperor },
  network: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  networkText: {
    flex: 1,
    ...font.medium,
    fontSize: scale(13),
    lineHeight: scale(18),
    color: color.emperor,
  },
});

/**
 * Both wordings of the info text, before and after a new code was asked for, are drawn with these.
 */
const tags = StyleSheet.create({ bold: { ...font.bold, color: color.black } });
