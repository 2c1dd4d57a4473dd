/*
 * Feeds made-up campaigns to the shared `CampaignHelper` through a mocked `getCampaign` and checks
 * when one is shown, what is remembered and where its button leads. The clock stands at `now`, and
 * the stored member has contract type PDH and category A1. The helper keeps its campaign between
 * tests, so those that ask about one publish it first.
 */
import { navigate, pop } from '../navigation/navigate';
import { fetchData } from '../server/fetchData';
import { type Campaign, campaigns } from '../server/records/content';
import { StorageKeys } from '../storage/StorageKeys';
import { saveItem } from '../storage/storage';
import { CampaignHelper } from './CampaignHelper';

jest.mock('../navigation/navigate', () => ({
  navigate: jest.fn(),
  pop: jest.fn(),
  navigationType: { push: 'push' },
}));

const helper = CampaignHelper.getInstance();
const now = new Date('2026-03-01T12:00:00Z');

const names = (...all: string[]) => ({ data: all.map((name) => ({ attributes: { name } })) });

/**
 * Fits the stored member as it stands: active, begun, ending exactly at `now`, open to PDH and
 * without targeting. A case overrides just what it is about, so the outcome hangs on that.
 */
const campaign = (attributes: Partial<Campaign['attributes']> = {}, id = 7): Campaign => ({
  id,
  attributes: {
    campaignActive: true,
    startDate: '2026-02-01T00:00:00Z',
    endDate: now.toISOString(),
    title: `Campagne ${id}`,
    content: '<p>Bonjour</p>',
    redirection: true,
    redirectTo: 'FAQ',
    buttonLabelRedirection: 'Voir',
    url: null,
    app_contract_types: names('AMC', 'PDH'),
    app_campaign_targetings: { data: [] },
    ...attributes,
  },
});

/**
 * `targetings(['category', 'A1'])` asks for a member whose `category` is A1.
 */
const targetings = (...pairs: [type: string, name: string][]) => ({
  app_campaign_targetings: { data: pairs.map(([type, name]) => ({ attributes: { type, name } })) },
});

async function publish(...published: Campaign[]) {
  const answer = { status: 200, headers: {}, data: campaigns({ data: published }) };
  jest.spyOn(fetchData, 'getCampaign').mockResolvedValue(answer);
  helper.getCampaignApi();
  // `getCampaignApi` is not awaited; a timer fires only after the pending promise callbacks, so
  // the mocked answer has been taken in by then.
  await new Promise((resolve) => setTimeout(resolve));
}

beforeEach(async () => {
  // Fixes `Date.now()` alone: `new Date()` without arguments would still give the real time.
  jest.spyOn(Date, 'now').mockReturnValue(now.getTime());
  const adherent = { phone: '0600000001', contractType: 'PDH', category: 'A1', contractNumber: 77 };
  await saveItem(
    StorageKeys.userInfo,
    JSON.stringify({ adherent: { ...adherent, adherentNumber: 1 } }),
  );
});
afterEach(() => jest.restoreAllMocks());

// The end is inclusive: 12:00:00 still counts at noon, 11:59:59 does not. Targetings of one type
// are alternatives, so B1 or A1 lets an A1 member in, while different types must all fit; a type
// that the member record lacks is passed over. Of two campaigns the one with the higher id
// decides, wherever it stands in the list: when 9 is off or fits nobody, 7 is not shown in its
// place.
test.each<[string, boolean, Campaign[]]>([
  ['in its last second', true, [campaign()]],
  ['a second later', false, [campaign({ endDate: '2026-03-01T11:59:59Z' })]],
  ['before its start', false, [campaign({ startDate: '2026-03-01T12:00:01Z' })]],
  ['without a start', true, [campaign({ startDate: null })]],
  ['without an end', false, [campaign({ endDate: null })]],
  ['with an end that is no date', false, [campaign({ endDate: 'demain' })]],
  ['for another contract type', false, [campaign({ app_contract_types: names('AMC') })]],
  ['for no contract type', false, [campaign({ app_contract_types: names() })]],
  ['for his category', true, [campaign(targetings(['category', 'B1'], ['category', 'A1']))]],
  ['for other categories', false, [campaign(targetings(['category', 'B1']))]],
  [
    'for his category, not his sex',
    false,
    [campaign(targetings(['category', 'A1'], ['phone', '1']))],
  ],
  ['for what no member record holds', true, [campaign(targetings(['shoeSize', '42']))]],
  ['older than one that is off', false, [campaign(), campaign({ campaignActive: false }, 9)]],
  ['newer than one that is off', true, [campaign({}, 9), campaign({ campaignActive: false })]],
  ['older than one for nobody', false, [campaign(), campaign(targetings(['category', '']), 9)]],
  ['that is a picture alone', true, [campaign({ title: '', content: '' })]],
  ['that does not exist', false, []],
])('shows a campaign %s: %s', async (_, shown, published) => {
  await publish(...published);
  expect(await helper.isCampaignActivated()).toBe(shown);
});

test('shows nothing while nobody is logged in', async () => {
  await publish(campaign());
  await saveItem(StorageKeys.userInfo, undefined);
  expect(await helper.isCampaignActivated()).toBe(false);
});

test('a failed call switches the campaign off and keeps the page that is open', async () => {
  await publish(campaign());
  // Publishes an empty list: nothing is on offer any more, yet the title of campaign 7 can still
  // be read.
  await publish();
  expect(await helper.isCampaignActivated()).toBe(false);
  expect(helper.getTitle()).toBe('Campagne 7');
});

test('remembers each campaign that was dismissed', async () => {
  await helper.ignoreCampaign(7, 'campaign screen');
  await helper.ignoreCampaign(9, 'campaign screen');
  // 8 was never dismissed, and 7 must outlast the dismissal of 9.
  const dismissed = await Promise.all([7, 8, 9].map((id) => helper.checkIfCampaignIdExists(id)));
  expect(dismissed).toEqual([true, false, true]);
  expect(pop).toHaveBeenCalledWith('campaign screen');
});

test('the action button opens what the publisher chose, and web pages only', () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  helper.navigateTo('External', 'campaign screen', 'https://exemple.ma/offre');
  helper.navigateTo('External', 'campaign screen', 'tel:0500000000');
  expect(open.mock.calls.map(([address]) => address)).toEqual(['https://exemple.ma/offre']);

  for (const kind of ['FAQ', 'faq', 'Don du sang'])
    helper.navigateTo(kind, 'campaign screen', null);
  // Compares the whole list of calls: 'faq' in small letters leads nowhere, and neither 'External'
  // call has navigated inside the app.
  expect(jest.mocked(navigate).mock.calls).toEqual([
    ['push', 'FaqScreen', 'campaign screen', 'connected'],
    ['push', 'BloodCenters', 'campaign screen'],
  ]);
});
