/**
 * Megabytes. What would reach a limit is refused. The texts of both languages name these numbers,
 * too.
 */
export const UploadLimits = {
  /** For one file. */
  maxSize: 10,
  /** For all files of a journey. */
  totalMaxSize: 30,
} as const;
