import { Hono } from 'hono';
import type { World } from '../world.ts';

export function memberRoutes(world: World): Hono {
  const routes = new Hono();
  routes.get('/home', (c) => c.json(world.member(c)));
  return routes;
}
