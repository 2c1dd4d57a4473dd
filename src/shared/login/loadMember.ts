import { fetchData } from '../../core/server/fetchData';
import type { Adherent } from '../../core/server/records/member';
import { BiometricsHelper } from '../../core/services/BiometricsHelper';
import { AppManager } from '../../core/session/AppManager';
import { renewMember } from '../../core/session/memberRecord';
import { monitoring } from '../../platform/monitoring';
import { rememberedMember } from './rememberedMember';

/**
 * Fetches the record of the member who has just logged in, and keeps what the phone needs of it. Whom
 * `isLetIn` refuses is logged out before that: at the next start his record would open a home.
 */
export async function loadMember(
  isLetIn: (state: Adherent['adherentState']) => boolean = () => true,
): Promise<Adherent> {
  const member = await renewMember(async () => {
    const answer = await fetchData.getUserInfo();
    if (!isLetIn(answer.data.adherent.adherentState)) await AppManager.forgetSession();
    return answer;
  });
  monitoring.identifyUser(`User ${member.adherent.phone}`);
  await rememberedMember.keepCard(member);
  // Only now can be told whether the saved credentials are those of this member.
  await BiometricsHelper.getInstance().activateBiometryConfiguration();
  return member.adherent;
}
