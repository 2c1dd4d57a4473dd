import { Hono } from 'hono';
import type { World } from '../world.ts';

export function deviceRoutes({ device }: World): Hono {
  const routes = new Hono();
  routes.get('/remote-config', (c) => c.json(device.remoteConfig));
  routes.get('/sensor', (c) => c.json({ kind: device.sensor.kind }));
  routes.post('/sensor/prompt', (c) => c.json({ passed: device.sensor.passes }));
  // Analytics. `GET /control/requests?path=/device/events` lists them.
  routes.post('/events', (c) => c.body(null, 204));
  routes.post('/monitoring/:what', (c) => c.body(null, 204));
  return routes;
}
