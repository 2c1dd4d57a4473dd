import { waitFor } from '@testing-library/react';
import { seenRequests } from '../../../tools/jest/standIn';
import { AppConfig } from '../settings/AppConfig';
import { AnalyticsTags } from './AnalyticsTags';
import { fireTag } from './fireTag';

test('only production builds count events', async () => {
  for (const mark of [undefined, '', 'TRUE', '1']) {
    AppConfig.is_production = mark;
    fireTag(AnalyticsTags.faqSearch);
  }
  AppConfig.is_production = 'true';
  fireTag(`${AnalyticsTags.faqCategory}_12`);
  // The whole list is compared, so an event let through by one of the earlier marks would fail
  // here too.
  await waitFor(() =>
    expect(seenRequests('^/device/events').map(({ body }) => body)).toEqual([
      { name: 'theme_id_12' },
    ]),
  );
});
