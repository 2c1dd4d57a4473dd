import { Hono } from 'hono';
import type { World } from '../world.ts';
import { memberRoutes } from './member.ts';

/** The health API: one file for each family of calls. */
export function healthRoutes(world: World): Hono {
  const routes = new Hono();
  routes.route('/zazidoriv', memberRoutes(world));
  return routes;
}
