import type { UserInfo } from '../records/member';
import { healthUrl } from '../url';
import { asMember } from './calls';

export const memberOperations = {
  getUserInfo: () => asMember.getRecord<UserInfo>(healthUrl`zazidoriv/home`, 'adherent'),
};
