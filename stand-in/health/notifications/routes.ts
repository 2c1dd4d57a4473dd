/*
 * Lists a member's notifications, marks one as seen, and accepts the registration of a device. The
 * first two work on the list kept by world.notifications.
 */
import { Hono } from 'hono';
import { requireFields } from '../../refusal.ts';
import type { World } from '../../world.ts';

export function notificationRoutes(world: World): Hono {
  const routes = new Hono();

  routes.get('/notifications', (c) => c.json(world.notifications.of(world.member(c))));
  routes.post('/notifications/update/status/:uuid', (c) => {
    world.notifications.markSeen(world.member(c), c.req.param('uuid'));
    return c.json({});
  });
  // The device details are only checked for presence and nothing is stored, so the member that is
  // looked up first is not used further.
  routes.post('/devices', async (c) => {
    world.member(c);
    requireFields(
      await c.req.json(),
      ...['appVersion', 'fcmToken', 'brand', 'model', 'sdk', 'bundleId', 'platform'],
    );
    return c.json({});
  });

  return routes;
}
