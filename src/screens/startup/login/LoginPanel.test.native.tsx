/*
 * Renders the form without a fault, then with one, and checks that the error is announced only in
 * the second case.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';
import { LoginPanel } from './LoginPanel';
import { emptyForm } from './loginState';

test('an iPhone reads out that the phone number or the password is wrong', async () => {
  const phone = jest.replaceProperty(Platform, 'OS', 'ios');
  const tell = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  // Both fields get the same fault, yet a single announcement is expected.
  const panel = (fault: string | null) => (
    <LoginPanel
      state={{ ...emptyForm, inputError: { username: fault, password: fault } }}
      onChange={jest.fn()}
      onConnectPress={jest.fn()}
      onBiometricPress={jest.fn()}
      onRemoveUserData={jest.fn()}
    />
  );
  await render(panel(null));
  expect(tell).not.toHaveBeenCalled();
  // Rerenders the same tree, so the fault arrives as a change in a standing form.
  await screen.rerender(panel('faux'));
  // Compares the texts alone and drops the options passed with them.
  expect(tell.mock.calls.map(([text]) => text)).toEqual([
    'Identifiant ou mot de passe incorrects !',
  ]);
  phone.restore();
});
