import { lastRequest, world } from '../../../../tools/jest/standIn';
import { i18n } from '../../i18n/i18n';
import { AppConfig } from '../../settings/AppConfig';
import { sendRequest } from '../http';
import { fetchData } from '.';

test.each([
  ['ar', 'التعويضات'],
  ['fr', 'Remboursements'],
] as const)('the FAQ comes in the current language: %s', async (language, firstCategory) => {
  // Has to come before the call, since getFaq reads the language while it builds its address.
  i18n.changeLanguage(language);
  const { data } = await fetchData.getFaq();
  expect(data.data[0]?.attributes.name).toBe(firstCategory);
  expect(lastRequest('faq-categories')?.path).toBe(
    '/content/api/faq-categories?populate[0]=icon&populate[1]=faq_questions' +
      '&populate[2]=faq_questions.faq_contract_types&pagination[limit]=10000' +
      `&locale[0]=${language}`,
  );
});

test('every picture and film that is published can be fetched', async () => {
  const [faq, videos, campaigns] = await Promise.all([
    fetchData.getFaq(),
    fetchData.getVideos(),
    fetchData.getCampaign(),
  ]);
  const media = [
    ...faq.data.data.map(({ attributes }) => attributes.icon),
    ...videos.data.data.flatMap(({ attributes }) => [attributes.cover, attributes.video]),
    ...campaigns.data.data.map(({ attributes }) => attributes.image),
  ];
  // The Set drops media that are used twice. The `!` lets the test fail on an entry whose picture
  // or film is missing.
  const addresses = new Set(media.map((one) => AppConfig.strapiUrl + one!.data!.attributes.url));
  // Without this, an empty set would pass the loop below unchecked.
  expect(addresses.size).toBeGreaterThan(10);
  for (const urlString of addresses) {
    expect((await sendRequest({ method: 'get', urlString })).status).toBe(200);
  }
});

test('maintenance follows what the publisher changes; at first there is none', async () => {
  const modules = (await fetchData.getModulesMaintenanceMode()).data.data;
  expect(modules.map(({ attributes }) => attributes.moduleName)).toContain('Besoin d’aide');

  const atFirst = (await fetchData.getMaintenanceMode()).data.data;
  expect(atFirst.some(({ attributes }) => attributes.maintenanceGlobale)).toBe(false);
  const { id, attributes } = atFirst[0]!;
  // The first entry again with a single field turned over, so the second fetch must return exactly
  // this record and no remembered one.
  const appMaintenances = [{ id, attributes: { ...attributes, maintenanceGlobale: true } }];
  world.publications.replace({ appMaintenances });
  expect((await fetchData.getMaintenanceMode()).data.data).toEqual(appMaintenances);
});
