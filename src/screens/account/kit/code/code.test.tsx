/*
 * Runs the hook and the step together, with the requests mocked and the clock under control, so
 * that each test goes from a tap or a typed text to what the member reads. Most of what is checked
 * concerns order in time: when a new code may be asked for, how often a code is checked, and which
 * of two answers counts. The mocks are shared by the tests and emptied before each of them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { useRequests } from '../../../../core/requests/useRequests';
import { ApiError } from '../../../../core/server/http';
import type { OtpSendResponse } from '../../../../core/server/records/account';
import { OtpStep } from './OtpStep';
import { useOneTimeCode } from './useOneTimeCode';

const send = jest.fn();
const onSent = jest.fn();
const check = jest.fn();
const onAccepted = jest.fn();

/**
 * Stands in for a screen: "Envoyer" sends the first code, "Retour" goes back a step, and the title
 * of an alert is drawn as plain text so that a test can find it.
 */
function Flow() {
  const requests = useRequests();
  const code = useOneTimeCode(requests, {
    send,
    onSent,
    check,
    onAccepted,
  });
  return (
    <>
      <Text onPress={code.send}>Envoyer</Text>
      <Text onPress={code.clear}>Retour</Text>
      <Text>{requests.errorApiResponse.title}</Text>
      <OtpStep
        {...code.otp}
        title="sign-up-third-step-title"
        phoneNumber="0611111111"
        helpEvent="Besoin_d_aide"
      />
    </>
  );
}

const answer = (data: Partial<OtpSendResponse>) => send.mockResolvedValueOnce({ data });
/**
 * The asynchronous `act` lets the mocked answers arrive and the state settle before the next line
 * looks at the screen.
 */
const press = (text: string) => act(async () => fireEvent.click(screen.getByText(text)));
const cells = () => screen.getByTestId<HTMLInputElement>('sign-up-third-step-otp-view');
/**
 * Puts the whole text in with one change, as pasting does, not digit by digit.
 */
const type = (value: string) => act(async () => fireEvent.change(cells(), { target: { value } }));
const invalid = () => screen.queryByText('Code invalide, veuillez réessayer');
const time = () => screen.queryByTestId('sign-up-third-step-formated-time')?.textContent;

// The timers are replaced before the first render, or the countdown would run on the real clock.
// The reset also drops answers that an earlier test queued and didn't use.
beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  render(<Flow />);
});
afterEach(() => jest.useRealTimers());

test('a new code can be asked for when the time is up, by the clock', async () => {
  answer({ countDown: 60, attempts: 3 });
  await press('Envoyer');
  expect(time()).toBe('01:00');
  await press('Renvoyer');
  expect(send).toHaveBeenCalledTimes(1);

  act(() => jest.advanceTimersByTime(1000));
  expect(time()).toBe('00:59');
  act(() => {
    // The phone sleeps, and wakes up.
    jest.setSystemTime(Date.now() + 60_000);
    // Moving the clock fires no timer, so one more tick has to redraw. It finds 62 seconds gone of
    // 60, which gives 0 and also ends the interval.
    jest.advanceTimersByTime(1000);
  });
  expect(time()).toBeUndefined();
  expect(jest.getTimerCount()).toBe(0);

  send.mockRejectedValueOnce(new ApiError(''));
  await press('Renvoyer');
  answer({ countDown: 0, attempts: 2 });
  await press('Renvoyer');
  // The first request knows of no attempts yet. The refused one changes nothing, so the next sends
  // 3 again.
  expect(send.mock.calls).toEqual([
    [0, false],
    [3, true],
    [3, true],
  ]);
  screen.getByText('Nombre de tentatives restantes : 2');
  expect(time()).toBeUndefined();

  answer({ countDown: 60, attempts: 0 });
  await press('Renvoyer');
  screen.getByText('Vous avez épuisé toutes vos tentatives !');
  screen.getByText('Contactez-nous');
  expect(screen.queryByText('Renvoyer')).toBeNull();
});

test('nobody is told how often, or that never again, when the servers don’t say', async () => {
  // The first round leaves the attempts undefined, which must not pass for 0. The second also
  // turns on the count, which then has nothing to show.
  for (const name of ['Envoyer', 'Renvoyer']) {
    answer({ countDown: 0 });
    await press(name);
  }
  screen.getByText('Renvoyer');
  expect(screen.queryByText(/tentatives/)).toBeNull();
});

test('each complete code is checked once', async () => {
  check.mockRejectedValue(new Error());
  await type('12345');
  expect(check).not.toHaveBeenCalled();
  await type('123 456');
  await type('123456');
  expect(check.mock.calls).toEqual([['123456']]);
  expect(invalid()).not.toBeNull();

  // An unfinished code starts no check, and only a new check takes the error away. It also lets
  // the same six digits count as a new code afterwards.
  await type('12345');
  expect(invalid()).not.toBeNull();
  let accept: (value?: unknown) => void = () => undefined;
  check.mockReturnValue(new Promise((resolve) => (accept = resolve)));
  await type('123456');
  expect(invalid()).toBeNull();
  expect(onAccepted).not.toHaveBeenCalled();
  await act(async () => accept());
  expect(onAccepted.mock.calls).toEqual([['123456']]);

  await press('Retour');
  expect(cells().value).toBe('');
});

test('no code is called wrong because the session is over', async () => {
  // This refusal is about the session, so it goes to the alert and leaves the cells unmarked.
  const data = { error_description: 'Token is not active' };
  check.mockRejectedValue(new ApiError('', { response: { status: 400, headers: {}, data } }));
  await type('123456');
  screen.getByText('Session expirée');
  expect(invalid()).toBeNull();
});

test('a code that is filled in behind a wrong one replaces it', async () => {
  check.mockRejectedValue(new Error());
  await type('11111');
  // Eleven digits after five are six more, a whole code, so the last six are kept: 123456.
  await type('11111123456');
  // Seven digits after six are only one more, so the first six are kept. They are the code already
  // there, and no second check starts.
  await type('1234567');
  expect(check.mock.calls).toEqual([['123456']]);
});

test('a code that arrives while another is on its way counts', async () => {
  let answerSend: (value: unknown) => void = () => undefined;
  send.mockReturnValueOnce(new Promise((resolve) => (answerSend = resolve)));
  check.mockResolvedValue(undefined);
  await press('Envoyer');
  await type('123456');
  expect(onAccepted).toHaveBeenCalled();
  // The check has taken the place of the pending request, so this late answer is not applied and
  // no countdown starts.
  await act(async () => answerSend({ data: { countDown: 60, attempts: 3 } }));
  expect(time()).toBeUndefined();
});
