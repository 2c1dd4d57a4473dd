/** Modes of the care finders, and when a pharmacy is on duty. */
export const pharmacy = {
  searchByCity: 'searchByCity',
  searchByLocation: 'searchByLocation',
  /** Storage key of the member's first answer to the location permission. */
  gpsGivenPermission: 'gpsGivenPermission',
  day: '1',
  night: '2',
  dayAndNight: '3',
} as const;
