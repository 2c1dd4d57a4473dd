import { Hono } from 'hono';
import type { Sent } from '../device/PushService.ts';
import type { Verdict } from '../health/account/bankAccounts.ts';
import type { World } from '../world.ts';
import type { Disturbance } from './disturbances.ts';

/**
 * For whoever runs the app; tests change the `World` itself:
 *
 * - `POST /control/disturb {path, method?, delay?, cut?, status?, body?, times?}` delays, cuts off
 *   or fails the calls whose path matches; `DELETE /control/disturb` ends that
 * - `GET /control/requests?path=…` lists the calls that reached the servers
 * - `POST /control/clock {now}` sets the day of the data, `{now: null}` sets it right again
 * - `POST /control/expire {kind}` ends the life of all "access" or "refresh" tokens
 * - `POST /control/remote-config {key: text, …}` changes values of the remote configuration;
 *   null takes one away
 * - `POST /control/sensor {kind?, passes?}` changes the biometric sensor: "none", "touchId",
 *   "faceId" or "faceAndTouchId", and whether its prompt is passed or cancelled
 * - `GET /control/requests?path=/device/events` lists the analytics events
 * - `POST /control/push {data?, notification?: {title?, body?}, opensApp?}` sends a push message to
 *   the browser that runs the app; `opensApp` keeps it for the next start, as if tapped then
 * - `POST /control/push-settings {isPermitted?, token?}` changes whether the app may show
 *   notifications, and where the servers send them to
 * - `POST /control/bank-account {member, codeStatus, motif?}` answers what the member with that phone
 *   number has asked for: "V" accepts his new bank account, "R" refuses it
 * - `POST /control/publish {appMaintenances?, moduleMaintenances?, campaigns?}` replaces these lists
 *   of the content server by others in the same form; `DELETE /control/publish` undoes that
 */
export function controlRoutes({
  accounts,
  bankAccounts,
  clock,
  device,
  disturbances,
  publications,
}: World): Hono {
  const routes = new Hono();

  routes.post('/disturb', async (c) => {
    disturbances.add(await c.req.json<Disturbance>());
    return c.body(null, 204);
  });
  routes.delete('/disturb', (c) => {
    disturbances.clear();
    return c.body(null, 204);
  });
  routes.get('/requests', (c) => {
    const path = new RegExp(c.req.query('path') ?? '');
    return c.json(disturbances.seen.filter((request) => path.test(request.path)));
  });
  routes.post('/clock', async (c) => {
    clock.set((await c.req.json<{ now: string | null }>()).now);
    return c.body(null, 204);
  });
  routes.post('/expire', async (c) => {
    accounts.expire((await c.req.json<{ kind: 'access' | 'refresh' }>()).kind);
    return c.body(null, 204);
  });
  routes.post('/remote-config', async (c) => {
    device.configure(await c.req.json<Record<string, string | null>>());
    return c.body(null, 204);
  });
  routes.post('/sensor', async (c) => {
    Object.assign(device.sensor, await c.req.json());
    return c.body(null, 204);
  });
  routes.post('/push', async (c) => {
    device.push.send(await c.req.json<Sent>());
    return c.body(null, 204);
  });
  routes.post('/push-settings', async (c) => {
    Object.assign(device.push, await c.req.json());
    return c.body(null, 204);
  });
  routes.post('/bank-account', async (c) => {
    const { member, ...verdict } = await c.req.json<Verdict & { member: string }>();
    const account = accounts.all.find(({ login }) => login === member);
    if (account) bankAccounts.examine(account.memberNumber, verdict);
    return c.body(null, account ? 204 : 404);
  });
  routes.post('/publish', async (c) => {
    publications.replace(await c.req.json());
    return c.body(null, 204);
  });
  routes.delete('/publish', (c) => {
    publications.restore();
    return c.body(null, 204);
  });

  return routes;
}
