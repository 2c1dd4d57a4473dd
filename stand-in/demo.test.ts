/*
 * Checks that the demo members have the records that the screens need. Totals are found by walking
 * through a list page by page, then compared with the dashboard figures or with a minimum. `logIn`
 * decides whose records the following calls get, so the calls for one member must be finished
 * before the next login.
 */
import { fetchData } from '../src/core/server/fetchData';
import { logIn } from '../tools/jest/standIn';

type Status = '1' | '2' | '4' | '5' | '6';

async function count(
  load: (page: number) => Promise<{ data: { content: unknown[]; last: boolean } }>,
) {
  let total = 0;
  // Pages start at 0, and `isLast` starts false so that even an empty list is asked for once.
  // Pages of 5, 5 and 2 records would give 12.
  for (let page = 0, isLast = false; !isLast; page += 1) {
    const { content, last } = (await load(page)).data;
    total += content.length;
    isLast = last;
  }
  return total;
}

const claims = (status: Status) =>
  count((page) => fetchData.getFolder('FACTURE', status, 0, page, 'All'));
const quotes = (status: Status) =>
  count((page) => fetchData.getFolder('DEVIS', status, 0, page, 'All'));
const complementary = (status: Status) =>
  count((page) => fetchData.amcList(status, 0, page, 'All'));
/**
 * Here the page is the last argument and the status the second, unlike in the calls above.
 */
const approvals = (status: '1' | '2' | '3' | '4') =>
  count((page) => fetchData.getPec(0, status, 'All', page));

test('the dashboards count what the lists show', async () => {
  await logIn('0600000005');
  expect((await fetchData.getUserInfo()).data.pdhDashboard).toMatchObject({
    factureCount: await claims('1'),
    devisCount: await quotes('1'),
    pecCount: await approvals('1'),
  });
  await logIn('0600000003');
  expect((await fetchData.getUserInfo()).data.amcDashboard).toMatchObject({
    countFiledRecords: await complementary('6'),
    countCurrentRecords: await complementary('1'),
    countReimbursedRecords: await complementary('5'),
  });
});

test('every status that a list is filtered by has a second page', async () => {
  await logIn('0600000005');
  const ofHealth = await Promise.all([
    ...(['5', '1', '4'] as const).map(claims),
    ...(['2', '1', '4'] as const).map(quotes),
    ...(['2', '3', '1', '4'] as const).map(approvals),
  ]);
  await logIn('0600000003');
  const ofComplementary = await Promise.all((['6', '1', '5', '4'] as const).map(complementary));
  // The smallest total speaks for all: a single status with five records or fewer fails the test.
  expect(Math.min(...ofHealth, ...ofComplementary)).toBeGreaterThan(5);
});

test('one member has 1,000 prior approvals', async () => {
  await logIn('0600000010');
  expect((await fetchData.getPec(0, '0', 'All', 0)).data.content).toHaveLength(1000);
});
