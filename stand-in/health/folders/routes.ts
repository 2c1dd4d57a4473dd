/*
 * Joins the claim, complementary claim and quote routes into one router, and adds the sending of
 * requested documents. Three paths share one handler, because completeFolder finds the folder by
 * its number whatever its kind.
 */
import { Hono } from 'hono';
import type { World } from '../../world.ts';
import { claimRoutes } from './claims.ts';
import { complementaryClaimRoutes } from './complementaryClaims.ts';
import { quoteRoutes } from './quotes.ts';
import { completeFolder } from './requests.ts';

export function folderRoutes(world: World): Hono {
  const routes = new Hono();
  routes.route('/', claimRoutes(world));
  routes.route('/', complementaryClaimRoutes(world));
  routes.route('/', quoteRoutes(world));
  for (const path of [
    '/medical/file/missing/docs',
    '/amc/missing-docs/update',
    '/devis/missing/docs',
  ]) {
    routes.post(path, async (c) => {
      completeFolder(world, world.member(c), await c.req.json());
      return c.json({});
    });
  }
  return routes;
}
