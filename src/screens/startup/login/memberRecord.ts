import { fetchData } from '../../../core/server/fetchData';
import type { Adherent, UserInfo } from '../../../core/server/records/member';
import { BiometricsHelper } from '../../../core/services/BiometricsHelper';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { writeText } from '../../../core/storage/storage';
import { monitoring } from '../../../platform/monitoring';
import type { PrincipalBenifitInfos } from '../../../shared/login/principalBenifitInfos';

async function keep(userInfo: UserInfo): Promise<Adherent> {
  await writeText(StorageKeys.userInfo, JSON.stringify(userInfo));
  const { adherent, avatar } = userInfo;
  const card: PrincipalBenifitInfos = {
    adherentName: adherent.name,
    adherentSexe: adherent.sex,
    adherentPhoneNumber: adherent.phone,
    avatar,
  };
  monitoring.identifyUser(`User ${adherent.phone}`);
  await writeText(StorageKeys.principalBenifitInfos, JSON.stringify(card));
  // Only now can be told whether the saved credentials are those of this member.
  await BiometricsHelper.getInstance().activateBiometryConfiguration();
  return adherent;
}

/** Fetches the record of the member who has just logged in. Null when it can't be used. */
export async function loadMember(): Promise<Adherent | null> {
  const { data } = await fetchData.getUserInfo();
  return keep(data).catch(() => null);
}
