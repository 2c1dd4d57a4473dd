import type { UserInfo } from '../../../src/core/server/records/member.ts';
import type { Account } from '../../identity/accounts.ts';
import { explained } from '../../refusal.ts';
import type { World } from '../../world.ts';

/** The account of an insured person, who may have none yet. */
export const accountOf = ({ accounts }: World, { adherent }: UserInfo): Account | undefined =>
  accounts.all.find(({ memberNumber }) => memberNumber === String(adherent.adherentNumber));

/** A member may take for a login the phone number that `own` account knows him by already. */
export function requireFreeLogin({ accounts }: World, phone = '', own?: Account): void {
  const holder = accounts.find(phone);
  if (holder && (holder !== own || holder.login === phone)) {
    throw explained(
      400,
      'Numéro déjà utilisé',
      'Ce numéro de téléphone est déjà l’identifiant d’un compte.',
    );
  }
}

/** Refuses a password that is too short, the login itself or the one in use. */
export function requireGoodPassword(
  password = '',
  { login, password: last }: Pick<Account, 'login'> & Partial<Account>,
): void {
  if (password.length < 10 || password === login || password === last) {
    throw explained(
      400,
      'Mot de passe refusé',
      'Il doit contenir au moins 10 caractères et différer de votre identifiant et de votre ' +
        'dernier mot de passe.',
    );
  }
}
