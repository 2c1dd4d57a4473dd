/*
 * Renders the code step as an iPhone would, first without and then with its two messages, and
 * records what is handed to the screen reader.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { OtpStep } from './OtpStep';

test('an iPhone reads out that a code is wrong, and how many new ones there can be', async () => {
  const phone = jest.replaceProperty(Platform, 'OS', 'ios');
  const tell = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const step = (attempts: number | null, errorInput: boolean) => (
    <OtpStep
      title="sign-up-third-step-title"
      phoneNumber="0600000001"
      helpEvent={AnalyticsTags.needhelp}
      codeVerifacationValue="123450"
      onChangeOtpVerificationInput={jest.fn()}
      attempts={attempts}
      showRemainingAttemps={attempts !== null}
      errorInput={errorInput}
      resendAt={0}
      contDown={jest.fn()}
    />
  );
  // Neither message is on screen yet, so silence here shows that what is read out later comes from
  // the change of props.
  await render(step(null, false));
  expect(tell).not.toHaveBeenCalled();
  await screen.rerender(step(2, true));
  // The texts come in the order in which the step lays its messages out: the count first, then the
  // error.
  expect(tell.mock.calls.map(([text]) => text)).toEqual([
    'Nombre de tentatives restantes : 2',
    'Code invalide, veuillez réessayer',
  ]);
  phone.restore();
});
