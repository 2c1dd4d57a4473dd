import { randomUUID } from 'node:crypto';
import type { LoginData } from '../../src/core/session/UserDataManager.ts';

export type Account = {
  /** What the member logs in with: a phone number, or an e-mail address not yet moved to one. */
  login: string;
  /** Lets in a member who still has an e-mail address as login: the app takes phone numbers. */
  phone?: string;
  password: string;
  /** Must be changed before the first login. */
  isTemporary?: boolean;
  /** Key of the member record that the account opens. */
  memberNumber: string;
};

type Token = {
  account: Account;
  kind: 'access' | 'refresh';
  expiresAt: number;
  /** One for each login; renewals stay in it. */
  session: string;
};

const lifetime = { access: 5 * 60_000, refresh: 30 * 60_000 };

const encoded = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** Logins and tokens of the identity server. */
export class Accounts {
  readonly all: Account[] = [];
  private tokens = new Map<string, Token>();

  find(login: string): Account | undefined {
    return this.all.find((account) => account.login === login || account.phone === login);
  }

  private issue(account: Account, kind: Token['kind'], session: string): string {
    const expiresAt = Date.now() + lifetime[kind];
    const payload = {
      jti: randomUUID(),
      exp: Math.floor(expiresAt / 1000),
      preferred_username: account.login,
      typ: kind,
    };
    const token = `${encoded({ alg: 'none' })}.${encoded(payload)}.stand-in`;
    this.tokens.set(token, { account, kind, expiresAt, session });
    return token;
  }

  open(account: Account, session: string = randomUUID()): LoginData {
    return {
      access_token: this.issue(account, 'access', session),
      refresh_token: this.issue(account, 'refresh', session),
      clientID: account.memberNumber,
      email: account.login.includes('@') ? account.login : undefined,
      sub: `subject-${account.memberNumber}`,
    };
  }

  /** The account of a token that is still good. */
  accountOf(token: string, kind: Token['kind']): Account | undefined {
    const known = this.tokens.get(token);
    return known?.kind === kind && known.expiresAt > Date.now() ? known.account : undefined;
  }

  /** New tokens for a refresh token that is still good. */
  renew(refreshToken: string): LoginData | undefined {
    const account = this.accountOf(refreshToken, 'refresh');
    return account && this.open(account, this.tokens.get(refreshToken)?.session);
  }

  close(refreshToken: string): void {
    const session = this.tokens.get(refreshToken)?.session;
    for (const [token, known] of this.tokens) {
      if (known.session === session) this.tokens.delete(token);
    }
  }

  /** Ends the life of every token of a kind, as waiting would. */
  expire(kind: Token['kind']): void {
    for (const token of this.tokens.values()) if (token.kind === kind) token.expiresAt = 0;
  }
}
