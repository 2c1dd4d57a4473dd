const megabyte = 1024 * 1024;

/** Megabytes with two decimals, as the upload screens show and add them up. */
export const convertToKo = (bytes: number) =>
  (Math.round((bytes * 100) / megabyte) / 100).toFixed(2);
