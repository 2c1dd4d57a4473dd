import { KeycloakHelper } from '../session/KeycloakHelper';
import { UserDataManager } from '../session/UserDataManager';
import { fetchData } from './fetchData';

test('login then home', async () => {
  const { data } = await new KeycloakHelper().loginKeycloakApi('0600000001', 'Bienvenue2026');
  await UserDataManager.saveLoginData(data);
  const home = await fetchData.getUserInfo();
  expect(home.data.adherent.name).toBe('Salma Bennani');
});
