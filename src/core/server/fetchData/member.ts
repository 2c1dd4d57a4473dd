import type { UserInfo } from '../records/member';
import { healthUrl } from '../url';
import { asMember } from './calls';

export const memberOperations = {
  getUserInfo: () => asMember.get<UserInfo>(healthUrl`zazidoriv/home`),
};
