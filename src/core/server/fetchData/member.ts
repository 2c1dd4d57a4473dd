import type { UserInfo } from '../records/member';
import { requestAPI } from '../requestAPI';
import { healthUrl } from '../url';

export const memberOperations = {
  getUserInfo: () =>
    requestAPI<UserInfo>({
      method: 'get',
      urlString: healthUrl`zazidoriv/home`,
      useBearerToken: true,
    }),
};
