import { KeycloakHelper } from '../../src/core/session/KeycloakHelper';
import { UserDataManager } from '../../src/core/session/UserDataManager';
import type { Disturbance, SeenRequest } from '../../stand-in/control/disturbances';
import { demoPassword } from '../../stand-in/members';
import type { World } from '../../stand-in/world';

/** The servers of this test file; `world` is all they know. */
export const { address, world } = Reflect.get(globalThis, 'standIn') as {
  address: string;
  world: World;
};

// What one test disturbs or sends is not the next one's business.
beforeEach(() => {
  world.disturbances.clear();
  world.disturbances.seen = [];
});

/** Logs a demo member in, as the login screen does. */
export async function logIn(login: string, password = demoPassword): Promise<void> {
  const { data } = await new KeycloakHelper().loginKeycloakApi(login, password);
  await UserDataManager.saveLoginData(data);
}

/** Delays, fails or cuts off the calls whose path matches. */
export const disturb = (disturbance: Disturbance): void => world.disturbances.add(disturbance);

/** Holds the next call that matches until the test calls what this returns. */
export const hold = (disturbance: Disturbance) => world.disturbances.hold(disturbance);

export const expireTokens = (kind: 'access' | 'refresh'): void => world.accounts.expire(kind);

/** The calls that reached the servers, oldest first. */
export const seenRequests = (path: string): SeenRequest[] =>
  world.disturbances.seen.filter((request) => new RegExp(path).test(request.path));

export const lastRequest = (path: string): SeenRequest | undefined => seenRequests(path).at(-1);
