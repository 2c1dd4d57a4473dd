/**
 * The tours and hints of a first visit: the key under which each one is marked as seen, the mark,
 * and the shapes of what a tour highlights.
 */
export const tourguide = {
  amcDashboard: 'amcDashboard',
  missedDocsAddButton: 'missedDocsAddButton',
  pharmacy: 'pharmacy',
  approovedEstablishments: 'approovedEstablishments',
  sideMenu: 'sideMenu',
  seen: 'SEEN',
  rectangleShape: 'rectangle',
  circleShape: 'circle',
} as const;

export type ZoneShape = (typeof tourguide)['rectangleShape' | 'circleShape'];
