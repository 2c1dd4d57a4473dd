import type { AddressInfo } from 'node:net';
import { type HttpBindings, serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { contentRoutes } from './content/routes.ts';
import { controlRoutes } from './control/routes.ts';
import { deviceRoutes } from './device/routes.ts';
import { geocodingRoutes } from './geocoding/routes.ts';
import { healthRoutes } from './health/routes.ts';
import { identityRoutes } from './identity/routes.ts';
import { seedMembers } from './members.ts';
import { Refusal } from './refusal.ts';
import { World } from './world.ts';

type Options = {
  /** Any free port when not given. */
  port?: number;
  /** A built browser app to serve next to the servers. */
  appFolder?: string;
};

/** Starts all servers on one port; resolves with their address and the way to stop them. */
export async function startStandIn({ port = 0, appFolder }: Options = {}) {
  const world = new World();
  seedMembers(world);
  const servers = new Hono<{ Bindings: HttpBindings }>();

  servers.use(cors());
  servers.route('/control', controlRoutes(world));
  if (appFolder) servers.get('/*', serveStatic({ root: appFolder }));
  servers.use(world.disturbances.middleware);
  servers.route('/identity', identityRoutes(world));
  servers.route('/health', healthRoutes(world));
  servers.route('/device', deviceRoutes(world));
  servers.route('/content', contentRoutes(world));
  servers.route('/geocoding', geocodingRoutes());
  servers.onError((error, c) => {
    if (error instanceof Refusal) return c.json(error.body, error.status as 400);
    // Somebody who hangs up in the middle is no fault of the servers.
    if (!c.req.raw.signal.aborted) console.error(error);
    return c.json({}, 500);
  });

  const server = await new Promise<ReturnType<typeof serve>>((resolve, reject) => {
    const started = serve({ fetch: servers.fetch, port }, () => resolve(started));
    started.on('error', reject);
    // A connection that is kept for later keeps both its ends from stopping.
    if ('maxRequestsPerSocket' in started) started.maxRequestsPerSocket = 1;
  });
  const address = `http://localhost:${(server.address() as AddressInfo).port}`;
  const stop = () =>
    new Promise((resolve) => {
      server.close(resolve);
      // A browser keeps some open for later, and it would wait for them.
      if ('closeAllConnections' in server) server.closeAllConnections();
    });
  return { address, world, stop };
}
