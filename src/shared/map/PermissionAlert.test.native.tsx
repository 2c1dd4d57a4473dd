/*
 * Renders the pop-up in its two Android variants and tells them apart by the French text that each
 * one shows.
 */
import { render, screen } from '@testing-library/react-native';
import { LayerHost } from '../../ui/layer/LayerHost';
import { PermissionAlert } from './PermissionAlert';

// Its sign blinks for as long as it is there.
beforeEach(() => jest.useFakeTimers());

const show = (isGpsActivation: boolean) =>
  render(
    <LayerHost>
      <PermissionAlert show isGpsActivation={isGpsActivation} hidePopUp={() => undefined} />
    </LayerHost>,
  );

test('an Android phone is led through its settings, or told to turn its services on', async () => {
  await show(false);
  expect(screen.getByText(/nécessite une autorisation/)).toBeTruthy();
  expect(screen.getByText(/3. Sélectionnez/)).toBeTruthy();
  await screen.unmount();

  await show(true);
  expect(screen.getByText(/^Activez le service de localisation/)).toBeTruthy();
  // The numbered steps belong to the refused access alone, so their absence shows that the two
  // variants do not mix.
  expect(screen.queryByText(/3. Sélectionnez/)).toBeNull();
});
