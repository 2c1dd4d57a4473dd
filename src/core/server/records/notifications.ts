import { knownBy, readable, record, spare, usableList } from '../shapes';
import { type Appointment, appointmentTexts } from './appointments';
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
  type?: 'DIM_APPT' | 'DIM_DEC' | 'DIM_PEC' | 'DIM_ASST' | null;
  folderType?: 'P.C' | 'FACTURE_REMBOURSEMENT' | 'FACTURE_AMC' | 'DEVIS' | 'LUMO_SOS' | null;
  /** Declaration number of the folder. */
  folderNumber?: string | null;
  /** In push messages: what the phone shows, and the record that it belongs to. */
  title?: string | null;
  message?: string | null;
  uuid?: string | null;
};

export type NotificationRecord = {
  /** Without it the servers can't be told that it was seen. */
  uuid?: string | null;
  /** Everything but "SEEN" counts as unseen. */
  status?: 'SEEN' | 'SENT' | null;
  title?: string | null;
  message?: string | null;
  /** The French ones stand in for them. */
  titleAr?: string | null;
  messageAr?: string | null;
  /** Shown as it is. */
  createdAt?: string | null;
  data?: NotificationPayload | null;
};

const payload = record<NotificationPayload>({
  ...appointmentTexts,
  ...readable('type', 'folderType', 'folderNumber', 'title', 'message', 'uuid'),
});
const notification = record<NotificationRecord>({
  ...readable('uuid', 'status', 'title', 'message', 'titleAr', 'messageAr', 'createdAt'),
  data: spare(payload),
});
export const notifications = usableList(knownBy(['uuid', 'title', 'message'], notification));
