import { device } from '../../platform/device';
import { push } from '../../platform/push';
import type { PushMessage } from '../../platform/push/types';
import { navigateToDossierDetail, navigateToPECDetail } from '../navigation/folderScreens';
import { navigate, navigationType } from '../navigation/navigate';
import { ScreenNames } from '../navigation/ScreenNames';
import { fetchData } from '../server/fetchData';
import type { Appointment } from '../server/records/appointments';
import type { NotificationPayload, NotificationRecord } from '../server/records/notifications';
import { storedMember } from '../session/memberRecord';
import { StorageKeys } from '../storage/StorageKeys';
import { deleteItemFor, saveItem, valueForKey } from '../storage/storage';
import { notificationTypes } from '../tables/notifications';

/** The phone's last registration, stored under "fcmToken". It outlives the logout. */
type FcmTokenRecord = { username: string; fcmToken: string };

/** What a tapped notification carries: the data of a record, or those of a push message. */
type Payload = NotificationPayload | PushMessage['data'];

let lastTurn: Promise<unknown> = Promise.resolve();

/** For what asks or changes whose phone this is: a home that registers it twice does so once. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(work);
  lastTurn = turn.catch(() => undefined);
  return turn;
}

/** The message that has started the app, until it is opened, and whose phone it came to. */
let launch: { message: PushMessage; username: string } | undefined;

/**
 * Joins the app to the push messages: registers the phone, and opens what a notification names.
 * What comes while the app is not in front is the business of `backgroundMessages`.
 */
export class NotificationHelper {
  /** Asks whether notifications may be shown, and registers the phone if so. Never fails. */
  async checkPermission(): Promise<void> {
    const isGranted = await push.requestPermission().catch(() => false);
    if (isGranted) void this.getToken();
  }

  /**
   * Registers the phone, whatever the permission, unless this token and this member already are.
   * Never fails; what the servers answer is not awaited.
   */
  async getToken(): Promise<void> {
    const fcmToken = await push.getToken().catch(() => '');
    if (fcmToken) await inTurn(() => this.register(fcmToken)).catch(() => undefined);
  }

  private async register(fcmToken: string): Promise<void> {
    const known = await valueForKey<FcmTokenRecord>(StorageKeys.fcmToken);
    const member = await storedMember();
    if (!member) return;
    const username = member.adherent.phone;
    if (known?.fcmToken === fcmToken && known.username === username) return;
    if (known) await deleteItemFor(StorageKeys.fcmToken);
    // A tap on what has come for somebody else would open it for this member from now on.
    if (known?.username !== username) push.dismissNotifications().catch(() => undefined);
    this.sentDeviceInfo(fcmToken);
    const record: FcmTokenRecord = { username, fcmToken };
    await saveItem(StorageKeys.fcmToken, JSON.stringify(record));
  }

  /**
   * The message whose tap started the app, once, for the member whom the phone was registered for;
   * it waits for him while somebody else is logged in. Ask before the phone is registered anew.
   */
  takeLaunchMessage(): Promise<PushMessage | null> {
    return inTurn(async () => {
      const message = await push.takeLaunchMessage();
      const known = await valueForKey<FcmTokenRecord>(StorageKeys.fcmToken);
      if (message && known) launch = { message, username: known.username };
      const member = await storedMember();
      if (!launch || !member || launch.username !== member.adherent.phone) return null;
      const own = launch.message;
      launch = undefined;
      return own;
    });
  }

  /**
   * Tells the servers where to send the member's messages, and does not wait for them. While it is
   * not sure that they know, the phone may still get those of the member before: it is nobody's, and
   * the next home registers it again.
   */
  sentDeviceInfo(fcmToken: string): void {
    fetchData
      .sendDeviceInfos({
        appVersion: device.appVersion,
        fcmToken,
        brand: device.brand,
        model: device.model,
        sdk: device.systemVersion,
        bundleId: device.bundleId,
        platform: device.system === 'ios' ? 'IOS' : 'ANDROID',
      })
      .catch(() => inTurn(() => deleteItemFor(StorageKeys.fcmToken)));
  }

  /**
   * Opens what a notification is about over the screen whose id is `componentId`; `onSos` when it is
   * about the emergency contact. Nothing opens for what the app does not know.
   */
  notificationRedirect(
    payload: Payload | null | undefined,
    componentId: string,
    onSos: () => void,
  ): void {
    if (!payload) return;
    const { type, folderType, folderNumber } = payload;

    if (type === notificationTypes.appointmentType) {
      // All may be text or missing: the screen shows what there is.
      const appointment = payload as Appointment;
      navigate(navigationType.push, ScreenNames.appointmentDetail, componentId, appointment);
      return;
    }
    if (folderType === notificationTypes.sos) {
      onSos();
      return;
    }
    if (!folderNumber) return;
    const element = { numeroDeclaration: folderNumber };
    switch (folderType) {
      case notificationTypes.pec:
        navigateToPECDetail(componentId, element);
        break;
      case notificationTypes.repayment:
        navigateToDossierDetail(componentId, element);
        break;
      case notificationTypes.devis:
        navigate(navigationType.push, ScreenNames.devisDetails, componentId, folderNumber);
        break;
      case notificationTypes.amc:
        navigate(navigationType.push, ScreenNames.amcDetails, componentId, folderNumber);
    }
  }
}

/** How many of the member's notifications have not been opened yet. */
export const getUnseenNotifications = (list: NotificationRecord[]) =>
  list.filter(({ status }) => status !== notificationTypes.seen).length;
