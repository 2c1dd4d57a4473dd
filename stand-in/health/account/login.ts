/*
 * Changes a member's login in three steps: send a code to the new number, check it, then finalize.
 * Two sets of paths share these handlers and differ only in how the start call passes the phone:
 * in the query or in a form.
 */
import { type Context, Hono } from 'hono';
import type { World } from '../../world.ts';
import { accountOf, requireFreeLogin } from './credentials.ts';

/** A new phone number to log in with: after an e-mail address, or after another number. */
export function loginRoutes(world: World): Hono {
  const { oneTimeCodes } = world;
  const routes = new Hono();

  // Ties the codes to this member and this purpose; all steps must use the same text.
  const flowOf = (c: Context) => `login of ${world.member(c).adherent.adherentNumber}`;

  const start = (c: Context, phone?: string) => {
    const flow = flowOf(c);
    requireFreeLogin(world, phone, accountOf(world, world.member(c)));
    return c.json(oneTimeCodes.send(flow, phone));
  };

  const check = (c: Context) => {
    const { phone, verificationCode } = c.req.query();
    oneTimeCodes.check(flowOf(c), phone, verificationCode);
    return c.body(null, 204);
  };

  const finalize = (c: Context) => {
    const { phone = '', verificationCode } = c.req.query();
    // Checked again, since this call can arrive without the check step before it.
    oneTimeCodes.check(flowOf(c), phone, verificationCode);
    const member = world.member(c);
    const account = accountOf(world, member)!;
    // Somebody else may have taken the number since the start, so this comes before any change.
    requireFreeLogin(world, phone, account);
    // The number is now the login, so the separate `phone` is emptied.
    Object.assign(account, { login: phone, phone: undefined });
    member.adherent.phone = phone;
    oneTimeCodes.end(flowOf(c), phone);
    return c.body(null, 204);
  };

  routes.post('/user/migrate', (c) => start(c, c.req.query('phone')));
  routes.get('/user/login/change/code-check', check);
  routes.post('/user/login/change/finalize', finalize);

  routes.post('/user/login/update/start', async (c) => {
    // A form field can also be a file, which counts as no phone.
    const { phone } = await c.req.parseBody();
    return start(c, typeof phone === 'string' ? phone : undefined);
  });
  routes.post('/user/login/update/check', check);
  routes.post('/user/login/update/finalize', finalize);

  return routes;
}
