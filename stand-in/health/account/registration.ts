/*
 * Opens accounts for insured people who have none yet. Boarding identifies the person, sends a
 * code and remembers person and request under the phone number; finalize picks them up by that
 * number, updates the record and adds the account. The verify call only tells whether
 * identification would succeed and stores nothing. What is remembered lives in a map inside the
 * router, so it lasts as long as that router does.
 */
import { Hono } from 'hono';
import type {
  AccountVerifyRequest,
  BoardingRequest,
  OtpCheckRequest,
  PasswordFinalizeRequest,
} from '../../../src/core/server/records/account.ts';
import type { UserInfo } from '../../../src/core/server/records/member.ts';
import { explained, requireFields } from '../../refusal.ts';
import type { World } from '../../world.ts';
import { accountOf, requireFreeLogin, requireGoodPassword } from './credentials.ts';

/**
 * Keeps these codes apart from those of a password reset sent to the same phone.
 */
const flow = 'registration';

function requireNoAccount(world: World, person: UserInfo): void {
  if (accountOf(world, person)) {
    throw explained(
      400,
      'Compte existant',
      'Vous avez déjà un compte. Connectez-vous avec votre numéro de téléphone.',
    );
  }
}

/** The insured person who fits everything given. */
function recognise(world: World, given: AccountVerifyRequest): UserInfo {
  // Numbers given as null are left out, and those that remain must all fit. With a card number and
  // null for the two others, the card and the birth date decide.
  const person = [...world.members.values()].find(({ adherent }) => {
    const numbers = [
      [given.insuredNumber, adherent.adherentNumber],
      [given.hrNumber, adherent.matricule],
      [given.cardId, adherent.cin],
    ].filter(([typed]) => typed !== null);
    // Without the length test, a birth date alone would identify someone, because every() is true
    // for an empty list. Known numbers are turned into text, as the comparison is strict.
    return (
      numbers.length > 0 &&
      numbers.every(([typed, known]) => typed === String(known)) &&
      given.birthDate === adherent.birthDate
    );
  });
  if (!person) {
    throw explained(
      400,
      'Identification impossible',
      'Ces informations ne correspondent à aucun assuré. Veuillez les vérifier.',
    );
  }
  requireNoAccount(world, person);
  return person;
}

export function registrationRoutes(world: World): Hono {
  const routes = new Hono();
  /** Who registers with which phone number. */
  const newcomers = new Map<string, { person: UserInfo; request: BoardingRequest }>();

  routes.post('/zazidoriv/accounts/verify', async (c) => {
    const body = await c.req.json<AccountVerifyRequest>();
    requireFields(body, 'cardId', 'birthDate', 'hrNumber', 'insuredNumber');
    recognise(world, body);
    return c.body(null, 204);
  });

  routes.post('/digital/zazidoriv/boarding', async (c) => {
    const request = await c.req.json<BoardingRequest>();
    requireFields(request, 'newCardId', 'cardID', 'phone', 'email', 'birthdate');
    requireFields(request, 'hrNumber', 'insuredNumber');
    const person = recognise(world, {
      cardId: request.cardID,
      birthDate: request.birthdate,
      hrNumber: request.hrNumber,
      insuredNumber: request.insuredNumber,
    });
    // Must come before the sending, so that a login already in use costs no attempt.
    requireFreeLogin(world, request.phone);
    const answer = world.oneTimeCodes.send(flow, request.phone);
    // Reached only when the code was sent. A later request for the same phone replaces the earlier
    // person and request.
    newcomers.set(request.phone, { person, request });
    return c.json(answer);
  });

  routes.post('/digital/zazidoriv/boarding/check', async (c) => {
    const { phone, verificationCode } = await c.req.json<OtpCheckRequest>();
    world.oneTimeCodes.check(flow, phone, verificationCode);
    return c.body(null, 204);
  });

  routes.post('/digital/zazidoriv/boarding/finalize', async (c) => {
    const { phone, password, verificationCode } = await c.req.json<PasswordFinalizeRequest>();
    world.oneTimeCodes.check(flow, phone, verificationCode);
    // The check above passes only for a phone with a sending in this flow, and boarding stores the
    // newcomer right after sending, so the entry is there.
    const { person, request } = newcomers.get(phone)!;
    // Asked again because time has passed since boarding: the same person may have finished
    // meanwhile with another phone, or the login may have been taken.
    requireNoAccount(world, person);
    requireFreeLogin(world, phone);
    requireGoodPassword(password, { login: phone });
    // All refusals lie above this line, so a failed attempt leaves both the code and the record as
    // they were.
    world.oneTimeCodes.end(flow, phone);
    const { adherent } = person;
    adherent.phone = phone;
    // From now on the person is recognised by the new card number, no longer by the one given at
    // boarding.
    adherent.cin = request.newCardId;
    adherent.email = request.email ?? adherent.email;
    world.accounts.all.push({
      login: phone,
      password,
      memberNumber: String(adherent.adherentNumber),
    });
    return c.body(null, 204);
  });

  return routes;
}
