/*
 * Takes calls for help, requests to the insurer and enquiries about products. It checks the
 * required fields and answers, but keeps nothing of what was sent.
 */
import { Hono } from 'hono';
import type { ProspectRequest } from '../../src/core/server/records/assistance.ts';
import { Refusal, requireFields } from '../refusal.ts';
import type { World } from '../world.ts';

const products: string[] = ['SNT', 'OTO', 'EPA', 'MRH', 'LOI'];

export function assistanceRoutes(world: World): Hono {
  const routes = new Hono();

  routes.post('/emergency/pec/sos/call', async (c) => {
    world.member(c);
    requireFields(await c.req.json(), 'adhesion', 'location');
    return c.json({});
  });
  routes.post('/assistance', async (c) => {
    world.member(c);
    requireFields(await c.req.json(), 'adherentNumber', 'type', 'content', 'contactBy', 'newEmail');
    // The answer is a number drawn from the world, the only trace of the request the caller gets.
    return c.json(world.nextNumber());
  });
  // Asks for no member, unlike the two routes above.
  routes.post('/prospect', async (c) => {
    const request = await c.req.json<ProspectRequest>();
    requireFields(request, 'product', 'name', 'phone');
    // Codes must match exactly, capitals included.
    if (!products.includes(request.product)) throw new Refusal(400);
    return c.json({});
  });

  return routes;
}
