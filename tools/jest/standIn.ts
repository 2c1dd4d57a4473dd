import { KeycloakHelper } from '../../src/core/session/KeycloakHelper';
import { UserDataManager } from '../../src/core/session/UserDataManager';
import { StorageKeys } from '../../src/core/storage/StorageKeys';
import { valueForKey } from '../../src/core/storage/storage';
import type { Disturbance, SeenRequest } from '../../stand-in/control/disturbances';
import { demoPassword } from '../../stand-in/members';

/** Logs a demo member in, as the login screen does. */
export async function logIn(login: string, password = demoPassword): Promise<void> {
  const { data } = await new KeycloakHelper().loginKeycloakApi(login, password);
  await UserDataManager.saveLoginData(data);
}

function control(method: string, path: string, body?: object): Promise<string> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(method, `${process.env.STAND_IN_ADDRESS}/control/${path}`);
    request.setRequestHeader('Content-Type', 'application/json');
    request.onload = () => resolve(request.responseText);
    request.onerror = reject;
    request.send(JSON.stringify(body));
  });
}

/** Delays, fails or cuts off the calls whose path matches. Give `times`: other tests run too. */
export const disturb = (disturbance: Disturbance & { times: number }) =>
  control('POST', 'disturb', disturbance);

export const expireTokens = (kind: 'access' | 'refresh') => control('POST', 'expire', { kind });

/** The calls that reached the servers, oldest first. */
export const seenRequests = async (path: string): Promise<SeenRequest[]> =>
  JSON.parse(await control('GET', `requests?path=${encodeURIComponent(path)}`));

/** What the member who is logged in last sent to a path. */
export async function lastRequest(path: string): Promise<SeenRequest | undefined> {
  const token = await valueForKey<string>(StorageKeys.accessToken);
  const requests = await seenRequests(path);
  return requests.filter(({ headers }) => headers.authorization === `Bearer ${token}`).at(-1);
}
