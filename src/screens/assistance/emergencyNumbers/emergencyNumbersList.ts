/*
 * Holds the fixed entries of the emergency page, in the order in which they are shown.
 */
import type { TextKey } from '../../../core/i18n/translate';
import type { IconName } from '../../../ui/icon/glyphs';

/**
 * The title must stay unique, as the page uses it for its key; the phone may repeat and is a
 * string, shown and dialled as written.
 */
type EmergencyNumber = { title: TextKey; phone: string; icon: IconName };

/** Whom to call in Morocco. */
export const emergencyNumbersList: readonly EmergencyNumber[] = [
  { title: 'emergency_numbers_police_title', phone: '190', icon: 'account-tie-hat' },
  { title: 'emergency_numbers_urgences_title', phone: '112', icon: 'car-emergency' },
  { title: 'emergency_numbers_gendarmerie_title', phone: '177', icon: 'police-station' },
  { title: 'emergency_numbers_autoroutes_title', phone: '5050', icon: 'highway' },
  { title: 'emergency_numbers_pompiers_title', phone: '150', icon: 'fire-truck' },
  { title: 'emergency_numbers_ambulance_title', phone: '150', icon: 'ambulance' },
];
