/*
 * Checks that the form hands over an address only once the stored member has been read, and that
 * the stored phone number goes with it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { StorageKeys } from '../../core/storage/StorageKeys';
import { saveItem } from '../../core/storage/storage';
import { UpdateInfoSosView } from './UpdateInfoSosView';

// Each row gives the stored member and the exact calls expected of onSave. The view itself
// converts nothing, so the number 522000000 must already be text when it gets there.
test.each([
  ['is not known', undefined, []],
  [
    'is known',
    { adherent: { adherentNumber: 1, secondaryPhone: '0611111111' } },
    [[{ secondaryAddress: 'Rabat', secondaryPhone: '0611111111' }]],
  ],
  [
    'comes as a number',
    { adherent: { adherentNumber: 1, secondaryPhone: 522000000 } },
    [[{ secondaryAddress: 'Rabat', secondaryPhone: '522000000' }]],
  ],
])('an address is saved only with the number beside it, which %s', async (_, member, saved) => {
  await saveItem(StorageKeys.userInfo, JSON.stringify(member));
  const onSave = jest.fn();
  const typed = { secondaryAddress: 'Rabat' };
  // The asynchronous act lets the reading of the stored member finish before the press.
  await act(async () => {
    render(
      <UpdateInfoSosView typed={typed} onChange={jest.fn()} onSave={onSave} goBack={jest.fn()} />,
    );
  });
  fireEvent.click(screen.getByText('Sauvegarder sur mon profil'));
  // Comparing the whole list of calls checks their count too: an empty list means that the press
  // did nothing.
  expect(onSave.mock.calls).toEqual(saved);
});
