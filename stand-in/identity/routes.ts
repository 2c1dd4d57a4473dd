/*
 * Answers the token and logout calls of an OpenID Connect server for one realm. Both first pass
 * through formOf, which refuses a wrong client before any account is looked at. The accounts of
 * the world then issue, renew or drop the tokens; nothing is kept here.
 */
import { type Context, Hono } from 'hono';
import { Refusal } from '../refusal.ts';
import { clientId, clientSecret, realm } from '../settings.ts';
import type { World } from '../world.ts';

async function formOf(c: Context): Promise<Record<string, string>> {
  const form = (await c.req.parseBody()) as Record<string, string>;
  if (form.client_id !== clientId || form.client_secret !== clientSecret) {
    throw new Refusal(400, { error: 'invalid_client' });
  }
  return form;
}

export function identityRoutes({ accounts }: World): Hono {
  const routes = new Hono();

  routes.post(`/realms/${realm}/protocol/openid-connect/token`, async (c) => {
    const form = await formOf(c);
    // Any other grant type is treated as a login with a password.
    if (form.grant_type === 'refresh_token') {
      const renewed = accounts.renew(form.refresh_token ?? '');
      if (!renewed) {
        throw new Refusal(400, {
          error: 'invalid_grant',
          error_description: 'Token is not active',
        });
      }
      return c.json(renewed);
    }
    const account = accounts.find(form.username ?? '');
    if (!account || account.password !== form.password) {
      throw new Refusal(401, {
        error: 'invalid_grant',
        error_description: 'Invalid user credentials',
      });
    }
    // Comes after the password check, so only somebody who knows the password learns that the
    // account is temporary.
    if (account.isTemporary) {
      throw new Refusal(400, {
        error: 'invalid_grant',
        error_description: 'Account is not fully set up',
      });
    }
    return c.json(accounts.open(account));
  });

  routes.post(`/realms/${realm}/protocol/openid-connect/logout`, async (c) => {
    const form = await formOf(c);
    // Ends the whole session of the refresh token, its access tokens included. An unknown token
    // ends nothing and gets the same 204.
    accounts.close(form.refresh_token ?? '');
    return c.body(null, 204);
  });

  return routes;
}
