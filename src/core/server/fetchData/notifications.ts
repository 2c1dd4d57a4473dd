import type { DeviceRegistration, NotificationRecord } from '../records/notifications';
import { healthUrl } from '../url';
import { asMember } from './calls';

export const notificationOperations = {
  sendDeviceInfos: (registration: DeviceRegistration) =>
    asMember.post(healthUrl`zazidoriv/devices`, registration),

  getNotifications: () => asMember.get<NotificationRecord[]>(healthUrl`zazidoriv/notifications`),

  /** The member has opened the notification. */
  updateNotificationStatus: (uuid: string) =>
    asMember.post(healthUrl`zazidoriv/notifications/update/status/${uuid}`),
};
