/*
 * Joins the upload and download routes under one root, both built on the same world.
 */
import { Hono } from 'hono';
import type { World } from '../../world.ts';
import { downloadRoutes } from './downloads.ts';
import { uploadRoutes } from './uploads.ts';

export function documentRoutes(world: World): Hono {
  const routes = new Hono();
  routes.route('/', uploadRoutes(world));
  routes.route('/', downloadRoutes(world));
  return routes;
}
