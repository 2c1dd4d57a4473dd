import { number, orElse, record, spare } from '../shapes';

/** What recognises an insured person; null for what was not asked. */
export type AccountVerifyRequest = {
  /** Identity card, passport or residence card. */
  cardId: string | null;
  /** "DD/MM/YYYY". */
  birthDate: string;
  /** The employer's number for the person. */
  hrNumber: string | null;
  insuredNumber: string | null;
};

/** Asks for an account whose login will be the phone number. */
export type BoardingRequest = {
  newCardId: string;
  /** The card that the person was recognised by. */
  cardID: string | null;
  phone: string;
  email: string | null;
  /** "DD/MM/YYYY". */
  birthdate: string;
  hrNumber: string | null;
  insuredNumber: string | null;
};

/** The answer to every call that sends a code by SMS. */
export type OtpSendResponse = {
  /** Seconds before a new code may be asked for. */
  countDown: number;
  /** How often a code can still be sent; missing where the servers don't say. */
  attempts?: number | null;
};

/** Whatever they answer, the code is on its way. */
export const sentCode = orElse(
  record<OtpSendResponse>({ countDown: orElse(number, 0), attempts: spare(number) }),
  { countDown: 0 },
);

export type OtpCheckRequest = {
  phone: string;
  verificationCode: string;
};

export type PasswordFinalizeRequest = {
  verificationCode: string;
  password: string;
  phone: string;
};

export type PasswordResetRequest = {
  /** The phone number that the person logs in with. */
  userId: string;
};

export type TemporaryPasswordChangeRequest = {
  newPassword: string;
  phone: string;
  temporaryPassword: string;
};

export type LoginChangeRequest = {
  phone: string;
  verificationCode: string;
  newLogin: string;
};

export type PasswordChangeRequest = {
  newPassword: string;
};

/** Where a member can be reached in an emergency: home address and second phone. */
export type ContactAttribute = {
  name: 'address' | 'phone';
  value: string;
};
