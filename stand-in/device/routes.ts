/*
 * Offers over HTTP what the `Device` object holds, so that the app in a browser can use it like a
 * phone. Push messages go out on an event stream; the other routes read or change the state that
 * the control routes change too.
 */
import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { World } from '../world.ts';
import type { Device } from './device.ts';

function pushRoutes({ push }: Device): Hono {
  const routes = new Hono();
  routes.get('/', (c) => c.json({ isPermitted: push.isPermitted, token: push.token }));
  routes.get('/messages', (c) =>
    streamSSE(c, async (stream) => {
      const stop = push.listen((message) => stream.writeSSE({ data: JSON.stringify(message) }));
      // Keeps the stream open until the browser leaves; the stream would close if this callback
      // returned.
      await new Promise<void>((resolve) => stream.onAbort(resolve));
      // Without this the listener would stay registered, and `send` would no longer keep messages
      // for the next one.
      stop();
    }),
  );
  // A POST because reading empties it: a second call gets null.
  routes.post('/launch-message', (c) => c.json(push.takeLaunchMessage()));
  routes.post('/badge', async (c) => {
    const { count, more = 0 } = await c.req.json<{ count?: number; more?: number }>();
    // `count` sets the badge and `more` adds to it: with a badge of 2, {more: 1} gives 3, and
    // {count: 0} clears it.
    push.badge = (count ?? push.badge) + more;
    return c.body(null, 204);
  });
  return routes;
}

export function deviceRoutes({ device }: World): Hono {
  const routes = new Hono();
  routes.route('/push', pushRoutes(device));
  routes.get('/remote-config', (c) => c.json(device.remoteConfig));
  routes.get('/sensor', (c) => c.json({ kind: device.sensor.kind }));
  routes.post('/sensor/prompt', (c) => c.json({ passed: device.sensor.passes }));
  // Analytics. `GET /control/requests?path=/device/events` lists them.
  routes.post('/events', (c) => c.body(null, 204));
  routes.post('/monitoring/:what', (c) => c.body(null, 204));
  return routes;
}
