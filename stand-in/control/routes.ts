import { Hono } from 'hono';
import type { World } from '../world.ts';
import type { Disturbance } from './disturbances.ts';

/**
 * For tests and the curious:
 *
 * - `POST /control/disturb {path, method?, delay?, cut?, status?, body?, times?}` delays, cuts off
 *   or fails the calls whose path matches; `DELETE /control/disturb` ends that
 * - `GET /control/requests?path=…` lists the calls that reached the servers
 * - `POST /control/clock {now}` sets the day of the data, `{now: null}` sets it right again
 * - `POST /control/expire {kind}` ends the life of all "access" or "refresh" tokens
 */
export function controlRoutes({ accounts, clock, disturbances }: World): Hono {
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

  return routes;
}
