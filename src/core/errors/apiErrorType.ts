/** What failed calls say, and the codes shown for them. */
export const apiErrorType = {
  networkError: 'Network Error',
  storageError: 'Storage Error',
  refreshTokenIsExpired: 'Token is not active',
  timeout: 'ECONNABORTED',
  keycloakError: 'invalid_grant',
  temporaryPassword: 'Account is not fully set up',
  serverErrorCode: 'A8000',
  patternErrorCode: 'A7000',
  timeoutErrorCode: 'A5000',
  networkErrorCode: 'A6000',
  popupAlert: 'popupAlert',
  screenAlert: 'screenAlert',
  bottomAlert: 'bottomAlert',
} as const;

/** Ids of the error drawings. */
export const errorApiIcon = {
  tokenExpired: 'token_expired',
  i2: 'I2',
  i3: 'I3',
  i4: 'I4',
  i5: 'I5',
  i6: 'I6',
  i7: 'I7',
  i8: 'I8',
  i9: 'I9',
  i10: 'I10',
} as const;
