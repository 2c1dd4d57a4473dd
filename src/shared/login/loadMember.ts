import { fetchData } from '../../core/server/fetchData';
import type { Adherent } from '../../core/server/records/member';
import { BiometricsHelper } from '../../core/services/BiometricsHelper';
import { renewMember } from '../../core/session/memberRecord';
import { monitoring } from '../../platform/monitoring';
import { rememberedMember } from './rememberedMember';

/** Fetches the record of the member who has just logged in, and keeps what the phone needs of it. */
export async function loadMember(): Promise<Adherent> {
  const member = await renewMember(fetchData.getUserInfo);
  monitoring.identifyUser(`User ${member.adherent.phone}`);
  await rememberedMember.keepCard(member);
  // Only now can be told whether the saved credentials are those of this member.
  await BiometricsHelper.getInstance().activateBiometryConfiguration();
  return member.adherent;
}
