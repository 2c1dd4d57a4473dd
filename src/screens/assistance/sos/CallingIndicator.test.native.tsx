/*
 * Checks that the calling sign, drawn inside a LayerHost, is exposed as a progress bar named by
 * its French label.
 */
import { render, screen } from '@testing-library/react-native';
import { LayerHost } from '../../../ui/layer/LayerHost';
import { CallingIndicator } from './CallingIndicator';

test('a screen reader stops at the sign that help is being called', async () => {
  await render(
    <LayerHost>
      <CallingIndicator isCalling />
    </LayerHost>,
  );
  expect(screen.getByRole('progressbar', { name: 'en cours de traitement...' })).toBeTruthy();
});
