/*
 * Turns what the account screens collect into requests, with the field names and date format that
 * each address expects. Flows for people who can't log in yet go out through `asVisitor`, the
 * others through `asMember`. A flow with a code has three calls in a fixed order: start, check and
 * finalize, the last of which sends the code again with the new password or login. The calls keep
 * nothing between these steps, so the caller holds the phone number and the code until the end.
 */
import type { LocalFile } from '../../../platform/formFile/types';
import { formatDashDateToApiDate } from '../../tables/dates';
import {
  type AccountVerifyRequest,
  type BoardingRequest,
  type ContactAttribute,
  type LoginChangeRequest,
  type OtpCheckRequest,
  type PasswordChangeRequest,
  type PasswordFinalizeRequest,
  type PasswordResetRequest,
  sentCode,
  type TemporaryPasswordChangeRequest,
} from '../records/account';
import { healthUrl, query } from '../url';
import { asMember, asVisitor, expecting } from './calls';

type Phone = Pick<OtpCheckRequest, 'phone'>;
type NewLogin = Pick<LoginChangeRequest, 'newLogin' | 'verificationCode'>;
/**
 * Callers say `password` for the new one, so `newPassword` is taken out here and filled in by
 * `changeTemporaryPassword`.
 */
type TemporaryPassword = Omit<TemporaryPasswordChangeRequest, 'newPassword'>;

/** What a person types to be recognised; null for what was not asked. */
type Identity = Omit<AccountVerifyRequest, 'birthDate'> & {
  /** "DD-MM-YYYY". */
  birthdate: string;
};
/**
 * `cardId` from `Identity` serves to recognise the person and may be null; `newCardId` is the card
 * number that the new account gets.
 */
type NewAccount = Identity & Pick<BoardingRequest, 'newCardId' | 'phone' | 'email'>;

/**
 * Account, credentials and profile of the member. The first call of each flow sends a code by SMS;
 * made again, it sends a new one.
 */
export const accountOperations = {
  // Picks the four fields one by one, so nothing else that a caller's object holds is sent.
  // "14-03-1984" leaves as "14/03/1984".
  verifyAccounts({ cardId, birthdate, hrNumber, insuredNumber }: Identity) {
    const birthDate = formatDashDateToApiDate(birthdate);
    const data: AccountVerifyRequest = { cardId, birthDate, hrNumber, insuredNumber };
    return asVisitor.post(healthUrl`zazidoriv/accounts/verify`, data);
  },

  // Whatever is not renamed goes on as it is, through `person`. Unlike `verifyAccounts`, this
  // address wants `cardID` and a small d in `birthdate`.
  registration({ cardId, birthdate, ...person }: NewAccount) {
    const data: BoardingRequest = {
      ...person,
      cardID: cardId,
      birthdate: formatDashDateToApiDate(birthdate),
    };
    return expecting(sentCode, asVisitor.post(healthUrl`digital/zazidoriv/boarding`, data));
  },

  checkRegistration: (data: OtpCheckRequest) =>
    asVisitor.post(healthUrl`digital/zazidoriv/boarding/check`, data),

  finalizeRegistration: (data: PasswordFinalizeRequest) =>
    asVisitor.post(healthUrl`digital/zazidoriv/boarding/finalize`, data),

  // The phone number is the login, and this address calls it `userId`.
  resetPasswordRequest({ phone }: Phone) {
    const data: PasswordResetRequest = { userId: phone };
    return expecting(sentCode, asVisitor.post(healthUrl`digital/zazidoriv/reset`, data));
  },

  resetPasswordCheck: (data: OtpCheckRequest) =>
    asVisitor.post(healthUrl`digital/zazidoriv/reset/check`, data),

  finalizePwdReseting: (data: PasswordFinalizeRequest) =>
    asVisitor.post(healthUrl`digital/zazidoriv/reset/finalize`, data),

  // Goes without a session, since a temporary password can't log in; `temporaryPassword` proves
  // who asks.
  changeTemporaryPassword({ password, ...account }: TemporaryPassword & { password: string }) {
    const data: TemporaryPasswordChangeRequest = { newPassword: password, ...account };
    return asVisitor.post(healthUrl`zazidoriv/user/password/update`, data);
  },

  passwordChangeRequest: ({ newPassword }: PasswordChangeRequest) =>
    asMember.post(healthUrl`zazidoriv/user/password/change` + query({ newPassword })),

  /** From an e-mail login to a phone number. */
  userMigration: ({ phone }: Phone) =>
    expecting(sentCode, asMember.post(healthUrl`zazidoriv/user/migrate` + query({ phone }))),

  // This check is a GET, while `changeIdsOTP` posts the same two values. The addresses differ in
  // one word, `change` here and `update` there, and belong to separate flows.
  userMigrationOTP: ({ phone, verificationCode }: OtpCheckRequest) =>
    asMember.get(
      healthUrl`zazidoriv/user/login/change/code-check` + query({ phone, verificationCode }),
    ),

  // The new login travels as `phone`, the name under which the check before it sent the number.
  userMigrationFinalize: ({ newLogin, verificationCode }: NewLogin) =>
    asMember.post(
      healthUrl`zazidoriv/user/login/change/finalize` +
        query({ phone: newLogin, verificationCode }),
    ),

  /** From one phone number to another. */
  changeUserIds: ({ newId }: { newId: string }) =>
    expecting(
      sentCode,
      asMember.postForm(healthUrl`zazidoriv/user/login/update/start`, { phone: newId }),
    ),

  changeIdsOTP: ({ phone, verificationCode }: OtpCheckRequest) =>
    asMember.post(
      healthUrl`zazidoriv/user/login/update/check` + query({ phone, verificationCode }),
    ),

  changeIdsFinalize: ({ newLogin, verificationCode }: NewLogin) =>
    asMember.post(
      healthUrl`zazidoriv/user/login/update/finalize` +
        query({ phone: newLogin, verificationCode }),
    ),

  // "address" and "phone" mean the contact for emergencies: they come back as `secondaryAddress`
  // and `secondaryPhone`, not as the member's own.
  updateUserInfos: (attributes: ContactAttribute[]) =>
    asMember.post(healthUrl`zazidoriv/attributes`, attributes),

  // Sent as a form with the picture in the field `file`. `deleteProfileImage` uses the same
  // address with another method.
  uploadProfileImage: (image: LocalFile) =>
    asMember.postForm(healthUrl`zazidoriv/avatar`, { file: image }),

  deleteProfileImage: () => asMember.delete(healthUrl`zazidoriv/avatar`),
};
