/*
 * Records two links and checks that only the first is stored: `DPL` matches in any case and stays
 * encoded, while `adpl` is another parameter.
 */
import { waitFor } from '@testing-library/react';
import { valueForKey } from '../../../core/storage/storage';
import { recordLink } from './DynamicLinkListener';

test('keeps the last link that names a part of the app, as it was written', async () => {
  const link = 'https://exemple.test/app?utm=1&DPL=mes%20devis#haut';
  recordLink(link);
  recordLink('https://exemple.test/app?adpl=2');
  // `recordLink` does not hand back the promise of its write, so the test has to poll the storage.
  await waitFor(async () =>
    expect(await valueForKey('dlStore')).toEqual([{ screen: 'mes%20devis', dynamicLink: link }]),
  );
});
