/*
 * Joins the route groups of the health API into one Hono app, which the server mounts under
 * /health. The account calls sit at the root, the prior approval calls under /zazidoriv/pec and
 * the other groups directly under /zazidoriv, so those share one space of paths. The groups that
 * get the world read and change the same data; the finders work without it.
 */
import { Hono } from 'hono';
import type { World } from '../world.ts';
import { accountRoutes } from './account/routes.ts';
import { appointmentRoutes } from './appointments/routes.ts';
import { assistanceRoutes } from './assistance.ts';
import { documentRoutes } from './documents/routes.ts';
import { finderRoutes } from './finders/routes.ts';
import { folderRoutes } from './folders/routes.ts';
import { memberRoutes } from './member.ts';
import { notificationRoutes } from './notifications/routes.ts';
import { pecRoutes } from './pec/routes.ts';
import { surveyRoutes } from './surveys.ts';

/** The health API: one file for each family of calls. */
export function healthRoutes(world: World): Hono {
  const routes = new Hono();
  routes.route('/', accountRoutes(world));
  routes.route('/zazidoriv', folderRoutes(world));
  routes.route('/zazidoriv', memberRoutes(world));
  routes.route('/zazidoriv', appointmentRoutes(world));
  routes.route('/zazidoriv', assistanceRoutes(world));
  routes.route('/zazidoriv', documentRoutes(world));
  routes.route('/zazidoriv', finderRoutes());
  routes.route('/zazidoriv', notificationRoutes(world));
  routes.route('/zazidoriv/pec', pecRoutes(world));
  routes.route('/zazidoriv', surveyRoutes(world));
  return routes;
}
