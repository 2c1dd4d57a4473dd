/*
 * Holds the validator's two answers together: what it returns must agree with the errors passed to
 * the callback, where null for both fields means that the form may go.
 */
import { loginFormValidator } from './loginFormValidator';

test.each([
  ['0612345678', 'secret', true],
  ['0712345678', ' x ', true],
  ['0512345678', 'secret', false],
  ['', 'secret', false],
  [null, 'secret', false],
  ['0612345678', '   ', false],
  ['0612345678', null, false],
])('%j with %j may be sent: %s', (username, password, maySend) => {
  const update = jest.fn();
  expect(loginFormValidator.formValidator({ username, password }, update)).toBe(maySend);
  const [inputError] = update.mock.calls[0];
  expect(inputError.username === null && inputError.password === null).toBe(maySend);
});
