import { test as base, expect, type Page } from '@playwright/test';
import type { Disturbance, SeenRequest } from '../../stand-in/control/disturbances';
import { startStandIn } from '../../stand-in/server.ts';
import type { World } from '../../stand-in/world';
import { builds, whySkipped } from './buildApps.ts';

type Inputs = {
  data?: unknown;
  otherData?: unknown;
  /** The phone number of a demo member who is logged in first. */
  member?: string;
};

type Fixtures = {
  /** Which build the app comes from. */
  build: keyof typeof builds;
  /** How much of the window the phone's system bars cover. */
  bars: { top: number; bottom: number };
  /** The servers of this test, as new; `world` is all they know. */
  standIn: { address: string; world: World };
  /** Starts the app, on the splash screen or on any other. */
  open: (screen?: string, inputs?: Inputs) => Promise<Page>;
  /** Opens the page that shows a group of the shared widgets. */
  showcase: (group: string) => Promise<void>;
  disturb: (disturbance: Disturbance) => void;
  /**
   * Holds the answer to the next call that matches, until the test has seen what the member sees
   * meanwhile and calls what this returns.
   */
  hold: (disturbance: Disturbance) => () => void;
  /** The calls that reached the servers, by path. */
  seen: (path: RegExp) => SeenRequest[];
};

/**
 * The address of a running bundler, such as the one of `npm start`: the tests then run with the
 * app as it is written now, and nothing has to be built.
 */
const bundler = process.env.BUNDLER;

const ofServers = /^\/(health|identity|device|content|geocoding|control)\//;

/** The stand-in servers that the bundler's app talks to. */
const otherServers = /http:\/\/localhost:\d+(?=\/(health|identity|device|content|geocoding)\b)/g;

/** The app as the bundler gives it, with the servers of this test. */
async function takeAppFrom(address: string, page: Page): Promise<void> {
  await page.route(
    ({ pathname }) => !ofServers.test(pathname),
    async (route) => {
      const { pathname, search } = new URL(route.request().url());
      const response = await route.fetch({ url: address + pathname + search });
      const isScript = response.headers()['content-type']?.includes('javascript');
      const body = isScript ? (await response.text()).replace(otherServers, '') : undefined;
      await route.fulfill({ response, body });
    },
  );
}

export const test = base.extend<Fixtures>({
  build: ['development', { option: true }],
  bars: [{ top: 47, bottom: 34 }, { option: true }],

  page: async ({ page, bars }, use) => {
    // A development build looks for its bundler, and reloads the page at the next part of the app
    // that it loads when there is none.
    await page.routeWebSocket(/\/(hot|message)$/, () => undefined);
    if (bundler) await takeAppFrom(bundler, page);
    const browser = await page.context().newCDPSession(page);
    await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: bars });
    await use(page);
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  },

  standIn: async ({ build }, use, testInfo) => {
    testInfo.skip(Boolean(bundler) && build === 'production', whySkipped);
    const { address, world, stop } = await startStandIn({
      appFolder: bundler ? undefined : builds[build],
    });
    await use({ address, world });
    await stop();
  },

  open: async ({ page, standIn }, use) => {
    await use(async (screen, { member, ...inputs } = {}) => {
      const query = new URLSearchParams({ ...(screen && { screen }), ...(member && { member }) });
      for (const [name, value] of Object.entries(inputs)) query.set(name, JSON.stringify(value));
      await page.goto(`${standIn.address}/?${query}`);
      return page;
    });
  },

  showcase: async ({ page, standIn }, use) => {
    await use(async (group) => {
      await page.goto(`${standIn.address}/?showcase=${group}`);
    });
  },

  disturb: async ({ standIn }, use) => {
    await use((disturbance) => standIn.world.disturbances.add(disturbance));
  },

  hold: async ({ standIn }, use) => {
    const releases: (() => void)[] = [];
    await use((disturbance) => {
      const release = standIn.world.disturbances.hold(disturbance);
      releases.push(release);
      return release;
    });
    for (const release of releases) release();
  },

  seen: async ({ standIn }, use) => {
    await use((path) =>
      standIn.world.disturbances.seen.filter((request) => path.test(request.path)),
    );
  },
});

/**
 * Waits until what has just appeared takes touches. A click does so by itself, but scrolls about
 * while it waits, which changes some screens.
 */
export const settled = (page: Page) => expect(page.getByTestId('settling')).toHaveCount(0);

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** Opens a list of a home, and waits for its folders: until they are there it takes no other status. */
export async function openList(page: Page, name: string): Promise<void> {
  await tab(page, name).click();
  await expect(page.getByRole('button', { name: /\d{7}/ })).not.toHaveCount(0);
  await settled(page);
}

export const field = (page: Page, name: string | RegExp) =>
  page.getByRole('textbox', { name, exact: true });

export const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name, exact: true });

export const popUp = (page: Page) => page.getByRole('alertdialog');

export const sheet = (page: Page) => page.getByRole('dialog');

/** While a sheet slides away it is nobody's to see or press, but still hears the back button. */
export const sheetGone = (page: Page) => expect(page.locator('[role=dialog]')).toHaveCount(0);

/** The first tab: the member is in one of the homes. */
export const home = (page: Page) => page.getByTestId('home_tab');

/** Waits until the phone knows whose messages it gets: from then on a tap on one opens it. */
export const phoneOf = (page: Page, member: string) =>
  expect.poll(() => page.evaluate(() => localStorage.getItem('fcmToken'))).toContain(member);

/** For `beforeEach`: neither an offer nor a survey comes over the home while a member finds his way. */
export const quietHome = ({ standIn, disturb }: Pick<Fixtures, 'standIn' | 'disturb'>) => {
  standIn.world.device.sensor.kind = 'none';
  disturb({ path: 'nps/eligibility', status: 500 });
};

export { expect };
