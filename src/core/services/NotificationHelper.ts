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

/** The registration that the servers have accepted last. It outlives the logout. */
type FcmTokenRecord = { username: string; fcmToken: string };

const knownRegistration = () => valueForKey<FcmTokenRecord>(StorageKeys.fcmToken);

const keepRegistration = (record: FcmTokenRecord) =>
  saveItem(StorageKeys.fcmToken, JSON.stringify(record));

/** What a tapped notification carries: the data of a record, or those of a push message. */
type Payload = NotificationPayload | PushMessage['data'];

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * For what asks or changes whose phone this is. Registrations reach the servers one after the other,
 * and the same one only once.
 */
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
  /**
   * Asks whether notifications may be shown, and registers the phone if so, which is not awaited.
   * Resolves with the answer. Never fails.
   */
  async checkPermission(): Promise<boolean> {
    const isGranted = await push.requestPermission().catch(() => false);
    if (isGranted) void this.getToken();
    return isGranted;
  }

  /**
   * Registers the phone, whatever the permission, unless this token and this member already are.
   * Never fails: the next home tries again.
   */
  async getToken(): Promise<void> {
    const fcmToken = await push.getToken().catch(() => '');
    if (fcmToken) await inTurn(() => this.register(fcmToken)).catch(() => undefined);
  }

  private async register(fcmToken: string): Promise<void> {
    const known = await knownRegistration();
    const member = await storedMember();
    if (!member) return;
    const username = member.adherent.phone;
    const isOwn = known?.username === username;
    if (isOwn && known.fcmToken === fcmToken) return;
    // Until the servers have accepted, messages may come for either member: the phone is nobody's.
    if (!isOwn) await deleteItemFor(StorageKeys.fcmToken);
    await this.sentDeviceInfo(fcmToken);
    // A tap on what has come for somebody else would open it for this member from now on.
    if (!isOwn) await push.dismissNotifications();
    await keepRegistration({ username, fcmToken });
  }

  /**
   * The next registration reaches the servers though nothing has changed that the phone remembers:
   * they are to hear of another language. The phone stays the member's meanwhile.
   */
  forgetToken(): void {
    void inTurn(async () => {
      const known = await knownRegistration();
      const member = await storedMember();
      const isOwn = known && known.username === member?.adherent.phone;
      if (isOwn) await keepRegistration({ ...known, fcmToken: '' });
      else await deleteItemFor(StorageKeys.fcmToken);
    });
  }

  /**
   * The message whose tap started the app, once, for the member whom the phone was registered for;
   * it waits for him while somebody else is logged in. Ask before the phone is registered anew.
   */
  takeLaunchMessage(): Promise<PushMessage | null> {
    return inTurn(async () => {
      const message = await push.takeLaunchMessage();
      const known = await knownRegistration();
      if (message && known) launch = { message, username: known.username };
      const member = await storedMember();
      if (!launch || !member || launch.username !== member.adherent.phone) return null;
      const own = launch.message;
      launch = undefined;
      return own;
    });
  }

  /** Tells the servers where to send the member's messages. */
  async sentDeviceInfo(fcmToken: string): Promise<void> {
    await fetchData.sendDeviceInfos({
      appVersion: device.appVersion,
      fcmToken,
      brand: device.brand,
      model: device.model,
      sdk: device.systemVersion,
      bundleId: device.bundleId,
      platform: device.system === 'ios' ? 'IOS' : 'ANDROID',
    });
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
