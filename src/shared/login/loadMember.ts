import { fetchData } from '../../core/server/fetchData';
import type { Adherent } from '../../core/server/records/member';
import { BiometricsHelper } from '../../core/services/BiometricsHelper';
import { keepMember } from '../../core/session/memberRecord';
import { monitoring } from '../../platform/monitoring';
import { rememberedMember } from './rememberedMember';

/** Fetches the record of the member who has just logged in, and keeps what the phone needs of it. */
export async function loadMember(): Promise<Adherent> {
  const { data } = await fetchData.getUserInfo();
  await keepMember(data);
  monitoring.identifyUser(`User ${data.adherent.phone}`);
  await rememberedMember.keepCard(data);
  // Only now can be told whether the saved credentials are those of this member.
  await BiometricsHelper.getInstance().activateBiometryConfiguration();
  return data.adherent;
}
