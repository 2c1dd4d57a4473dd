import { list, optional, orElse, record, text } from '../shapes';
import type { Appointment } from './appointments';
import type { PlatformName } from './surveys';

/** Tells the servers where to send the member's push messages. */
export type DeviceRegistration = {
  appVersion: string;
  fcmToken: string;
  brand: string;
  model: string;
  /** Version of the operating system. */
  sdk: string;
  bundleId: string;
  platform: PlatformName;
};

/**
 * What a notification opens. One about an appointment ("DIM_APPT") carries the appointment's own
 * fields, as texts when it comes by push.
 */
export type NotificationPayload = Partial<Appointment> & {
  type?: 'DIM_APPT' | 'DIM_DEC' | 'DIM_PEC' | 'DIM_ASST';
  folderType?: 'P.C' | 'FACTURE_REMBOURSEMENT' | 'FACTURE_AMC' | 'DEVIS' | 'LUMO_SOS';
  /** Declaration number of the folder. */
  folderNumber?: string;
  /** In push messages: what the phone shows, and the record that it belongs to. */
  title?: string;
  message?: string;
  uuid?: string;
};

export type NotificationRecord = {
  uuid: string;
  /** Everything but "SEEN" counts as unseen. */
  status?: 'SEEN' | 'SENT';
  title: string;
  message: string;
  /** The French ones stand in for them. */
  titleAr?: string | null;
  messageAr?: string | null;
  /** Shown as it is. */
  createdAt: string;
  data?: NotificationPayload | null;
};

export const notifications = list(
  record<NotificationRecord>({
    uuid: text,
    data: optional(record<NotificationPayload>({ folderNumber: orElse(text, undefined) })),
  }),
);
