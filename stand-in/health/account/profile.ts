/*
 * Writes a member's additions straight onto the member object that the world hands out: emergency
 * contact fields on its adherent, the picture on the member itself. Input is checked before the
 * first write, so a refused request changes nothing.
 */
import { Hono } from 'hono';
import type { ContactAttribute } from '../../../src/core/server/records/account.ts';
import { explained, Refusal } from '../../refusal.ts';
import type { World } from '../../world.ts';

/**
 * Name in the request to field of the adherent. The keys are also the list of names accepted.
 */
const contactFields = { address: 'secondaryAddress', phone: 'secondaryPhone' } as const;
const largestPicture = 2_000_000;

/** What a member adds to the record: contact in an emergency, profile picture. */
export function profileRoutes(world: World): Hono {
  const routes = new Hono();

  routes.post('/attributes', async (c) => {
    const { adherent } = world.member(c);
    const attributes = await c.req.json<ContactAttribute[]>();
    // One unknown name refuses the whole list. Object.hasOwn keeps out inherited names such as
    // "toString".
    if (!attributes.every(({ name }) => Object.hasOwn(contactFields, name))) throw new Refusal(400);
    for (const { name, value } of attributes) adherent[contactFields[name]] = value;
    return c.body(null, 204);
  });

  routes.post('/avatar', async (c) => {
    const member = world.member(c);
    const { file } = await c.req.parseBody();
    // A missing field or plain text is no File and is refused as well.
    if (!(file instanceof File) || !file.type.startsWith('image/')) throw new Refusal(400);
    // In bytes: exactly 2,000,000 still passes.
    if (file.size > largestPicture) {
      throw explained(413, 'Photo trop lourde', 'Veuillez choisir une photo de moins de 2 Mo.');
    }
    member.avatar = Buffer.from(await file.arrayBuffer()).toString('base64');
    return c.body(null, 204);
  });

  routes.delete('/avatar', (c) => {
    world.member(c).avatar = null;
    return c.body(null, 204);
  });

  return routes;
}
