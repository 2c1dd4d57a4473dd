/** Megabytes. A file stays below its limit; a total may just reach it. */
export const UploadLimits = {
  /** For one file. */
  maxSize: 10,
  /** For all files of a journey. */
  totalMaxSize: 30,
} as const;
