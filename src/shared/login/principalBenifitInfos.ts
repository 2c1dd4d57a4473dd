import type { Sex } from '../../core/server/records/member';

/** The member who last logged in on this phone, as the login screen greets him. */
export type PrincipalBenifitInfos = {
  adherentName: string;
  adherentSexe: Sex;
  /** Also the login. */
  adherentPhoneNumber: string;
  /** Picture as base64 JPEG. */
  avatar: string | null;
};
