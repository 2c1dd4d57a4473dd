/*
 * Turns the status code of an appointment into a colour and three translated texts. The table
 * holds translation keys only; `appointmentStatusMapping` picks the entry and translates it at
 * each call, so the words aren't fixed when the module loads.
 */
import { type TextKey, translate } from '../../../core/i18n/translate';
import type { AppointmentState } from '../../../core/server/records/appointments';
import { entryOf } from '../../../core/tables/entryOf';
import { color } from '../../../core/theme/color';

/**
 * `satisfies` checks that each code is an `AppointmentState`, while `as const` keeps the literal
 * types that the keys of `statuses` rely on.
 */
export const appointmentStatus = {
  inProgress: 'EC',
  confirmed: 'CO',
  postponed: 'RM',
  canceled: 'AM',
} as const satisfies Record<string, AppointmentState>;

type Status = { statusColor: string; name: TextKey; title: TextKey; description: TextKey };

/**
 * As a `Record` over `AppointmentState`, this stops compiling when a state is added to that type
 * without its colour and texts.
 */
const statuses: Record<AppointmentState, Status> = {
  [appointmentStatus.inProgress]: {
    statusColor: color.yellow,
    name: 'my_appointment_status_in_progress',
    title: 'my_appointment_status_in_progress_title',
    description: 'my_appointment_status_in_progress_description',
  },
  [appointmentStatus.confirmed]: {
    statusColor: color.forestGreen,
    name: 'my_appointment_status_confirmed',
    title: 'my_appointment_status_confirmed_title',
    description: 'my_appointment_status_confirmed_description',
  },
  [appointmentStatus.postponed]: {
    statusColor: color.fuchsiaPink,
    name: 'my_appointment_status_postponed',
    title: 'my_appointment_status_postponed_title',
    description: 'my_appointment_status_postponed_description',
  },
  [appointmentStatus.canceled]: {
    statusColor: color.carnation,
    name: 'my_appointment_status_canceled',
    title: 'my_appointment_status_canceled_title',
    description: 'my_appointment_status_canceled_description',
  },
};

/** The colour and the words of a status; one that the app doesn't know counts as in progress. */
export function appointmentStatusMapping(code: string | null | undefined) {
  // "CO" finds its own entry and turns green; a code without an entry, say "XX", falls through to
  // the yellow one, so there is a status to read below.
  const status = entryOf(statuses, code) ?? statuses[appointmentStatus.inProgress];
  const { statusColor, name, title, description } = status;
  return {
    statusColor,
    statusName: translate(name),
    statusTitle: translate(title),
    statusDescription: translate(description),
  };
}
