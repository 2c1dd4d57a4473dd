/*
 * Registers the phone, loads the member's notifications and marks one as seen. Only the list is
 * read through a shape; the other two return the plain response, so the list must be loaded again
 * to show a change.
 */
import { type DeviceRegistration, notifications } from '../records/notifications';
import { healthUrl } from '../url';
import { asMember, expecting } from './calls';

export const notificationOperations = {
  sendDeviceInfos: (registration: DeviceRegistration) =>
    asMember.post(healthUrl`zazidoriv/devices`, registration),

  getNotifications: () =>
    expecting(notifications, asMember.get(healthUrl`zazidoriv/notifications`)),

  /** The member has opened the notification. */
  updateNotificationStatus: (uuid: string) =>
    asMember.post(healthUrl`zazidoriv/notifications/update/status/${uuid}`),
};
