/*
 * Serves three ways to set a new password: a reset with an SMS code, the replacement of a
 * temporary password, and a change by a known member. A reset runs over three calls that share
 * only the phone number and the code: send, check, finalize. Finalizing checks the code again
 * itself, so it does not rely on the middle call. Each way puts the new password through
 * requireGoodPassword before writing it to the shared account object.
 */
import { Hono } from 'hono';
import type {
  OtpCheckRequest,
  PasswordFinalizeRequest,
  PasswordResetRequest,
  TemporaryPasswordChangeRequest,
} from '../../../src/core/server/records/account.ts';
import { explained } from '../../refusal.ts';
import type { World } from '../../world.ts';
import { accountOf, requireGoodPassword } from './credentials.ts';

/**
 * Part of the key under which OneTimeCodes keeps a sending. The three reset steps must pass the
 * same text, and it must differ from the one for registration.
 */
const flow = 'password reset';

export function passwordRoutes(world: World): Hono {
  const { accounts, oneTimeCodes } = world;
  const routes = new Hono();

  const accountWith = (phone: string) => {
    const account = accounts.find(phone);
    if (account) return account;
    throw explained(400, 'Identifiant inconnu', 'Aucun compte n’est associé à ce numéro.');
  };

  routes.post('/digital/zazidoriv/reset', async (c) => {
    const { userId } = await c.req.json<PasswordResetRequest>();
    // Called only for its refusal: an unknown number stops here, before a sending is counted.
    accountWith(userId);
    return c.json(oneTimeCodes.send(flow, userId));
  });

  routes.post('/digital/zazidoriv/reset/check', async (c) => {
    const { phone, verificationCode } = await c.req.json<OtpCheckRequest>();
    // Checking does not use the code up, since finalize needs it once more.
    oneTimeCodes.check(flow, phone, verificationCode);
    return c.body(null, 204);
  });

  routes.post('/digital/zazidoriv/reset/finalize', async (c) => {
    const { phone, password, verificationCode } = await c.req.json<PasswordFinalizeRequest>();
    oneTimeCodes.check(flow, phone, verificationCode);
    const account = accountWith(phone);
    requireGoodPassword(password, account);
    // Ended only after the password was accepted, so that a refused password can be corrected with
    // the same code.
    oneTimeCodes.end(flow, phone);
    account.password = password;
    account.isTemporary = false;
    return c.body(null, 204);
  });

  routes.post('/zazidoriv/user/password/update', async (c) => {
    const { phone, temporaryPassword, newPassword } =
      await c.req.json<TemporaryPasswordChangeRequest>();
    const account = accounts.find(phone);
    // An unknown phone gives undefined here and gets the same refusal as a wrong password. Success
    // clears isTemporary, so a second call is refused too.
    if (!account?.isTemporary || account.password !== temporaryPassword) {
      throw explained(
        400,
        'Changement refusé',
        'Le mot de passe temporaire est incorrect ou a déjà été changé.',
      );
    }
    requireGoodPassword(newPassword, account);
    account.password = newPassword;
    account.isTemporary = false;
    return c.body(null, 204);
  });

  routes.post('/zazidoriv/user/password/change', (c) => {
    const account = accountOf(world, world.member(c))!;
    const newPassword = c.req.query('newPassword');
    requireGoodPassword(newPassword, account);
    account.password = newPassword!;
    return c.body(null, 204);
  });

  return routes;
}
