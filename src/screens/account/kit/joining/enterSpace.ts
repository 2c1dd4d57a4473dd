import { navigate, navigationType } from '../../../../core/navigation/navigate';
import { ScreenNames } from '../../../../core/navigation/ScreenNames';
import type { Requests } from '../../../../core/requests/useRequests';
import type { Adherent } from '../../../../core/server/records/member';
import { KeycloakHelper } from '../../../../core/session/KeycloakHelper';
import { homeOf } from '../../../../core/session/memberAccess';
import { currentSession } from '../../../../core/session/session';
import { contractType } from '../../../../core/tables/contractType';
import { dropLogin } from '../../../../shared/login/dropLogin';
import { loadMember } from '../../../../shared/login/loadMember';
import { startSession } from '../../../../shared/login/startSession';

/** Whatever the state of a contract, its member is let in here: only the home depends on it. */
const firstHomeOf = (adherent: Adherent) =>
  adherent.adherentState === contractType.inProgress
    ? homeOf(adherent.contractType)
    : ScreenNames.home;

/** Logs a member in with the login that he has just got, and opens his home. */
export function enterSpace({ send }: Requests, phone: string, password: string): void {
  const session = currentSession();
  const openHome = (adherent: Adherent) => navigate(navigationType.setRoot, firstHomeOf(adherent));
  // Two requests: a member who has left meanwhile is not logged in behind his back.
  send(
    'enter space',
    () => new KeycloakHelper().loginKeycloakApi(phone, password),
    ({ data }) => {
      const enter = () => startSession(data, password, session).then(() => loadMember());
      send('enter space', enter, openHome, dropLogin);
    },
    // Nothing is lost: the button can be tapped again.
    () => undefined,
  );
}
