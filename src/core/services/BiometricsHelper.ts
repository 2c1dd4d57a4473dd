import { biometrics } from '../../platform/biometrics';
import type { SensorKind } from '../../platform/biometrics/types';
import { translate } from '../i18n/translate';
import { toBase64 } from '../server/encoding';
import { storedMember } from '../session/memberRecord';
import { StorageKeys } from '../storage/StorageKeys';
import {
  readText,
  removeText,
  saveItem,
  storedValue,
  valueForKey,
  writeText,
} from '../storage/storage';

/** What biometric login logs in with. */
export type LoginCredentials = {
  /** The member's phone number. */
  username: string;
  /** In base64. */
  password: string;
};

/** Key of the member number whose password is kept: the next member may come without typing one. */
const passwordOwner = 'encodedPasswordOwner';

const savedCredentials = () => valueForKey<LoginCredentials>(StorageKeys.loginCredentials);

const memberPhone = async () => (await storedMember())?.adherent?.phone;

/** Logs a member in with the phone's fingerprint or face sensor instead of the password. */
export class BiometricsHelper {
  private static instance?: BiometricsHelper;

  sensorIcon: SensorKind | null = null;
  /** Somebody's credentials are saved and the sensor can release them. */
  configuredBiometric = false;
  sensorIsAvailable = false;
  /** False while the saved credentials are not those of the member who is logged in. */
  activateBiometryButton = true;

  private constructor() {}

  static getInstance(): BiometricsHelper {
    BiometricsHelper.instance ??= new BiometricsHelper();
    return BiometricsHelper.instance;
  }

  /** The member who is logged in can log in with the sensor. */
  isLoginOn(): boolean {
    return this.configuredBiometric && this.activateBiometryButton;
  }

  /** Keeps the password that the logged-in member has just typed, for `saveLoginCredentials`. */
  async setUserPassword(password: string): Promise<void> {
    const owner = await readText(StorageKeys.clientId);
    // A password without an owner is nobody's, should one of these steps fail.
    await removeText(passwordOwner);
    await writeText(StorageKeys.encodedPassword, toBase64(password));
    if (owner) await writeText(passwordOwner, owner);
  }

  async checkIfSensorIsAvailable(): Promise<void> {
    const kind = await biometrics.sensor();
    if (!kind) return;
    this.sensorIsAvailable = true;
    this.sensorIcon = kind;
  }

  async checkIfLoginCredentialsAreSaved(): Promise<void> {
    const credentials = await readText(StorageKeys.loginCredentials);
    const configured = await readText(StorageKeys.isBiometricConfigured);
    this.configuredBiometric =
      this.sensorIsAvailable && credentials !== null && configured === 'true';
  }

  /** Asks for the member's finger or face. */
  verifySignature(): Promise<boolean> {
    return biometrics.prompt({
      message: translate('biometrics_settings_activated_Modale_Title'),
      cancel: translate('alert_close'),
    });
  }

  /** Turns biometric login on. Fails when no password of the logged-in member is known. */
  async saveLoginCredentials(): Promise<void> {
    const username = await memberPhone();
    const password = await readText(StorageKeys.encodedPassword);
    const owner = await readText(passwordOwner);
    if (!username || !password || !owner || owner !== (await readText(StorageKeys.clientId))) {
      throw new Error('This member has typed no password on this phone');
    }
    const credentials: LoginCredentials = { username, password };
    await writeText(StorageKeys.loginCredentials, JSON.stringify(credentials));
    await writeText(StorageKeys.isBiometricConfigured, 'true');
    this.configuredBiometric = true;
    this.activateBiometryButton = true;
  }

  /** Turns it on once the sensor has seen the member; says whether it has. */
  async activate(): Promise<boolean> {
    if (!(await this.verifySignature())) return false;
    await this.saveLoginCredentials();
    return true;
  }

  /** Turns biometric login off. */
  async removeLoginCredentials(): Promise<void> {
    await removeText(StorageKeys.loginCredentials);
    await removeText(StorageKeys.isBiometricConfigured);
    this.configuredBiometric = false;
    this.activateBiometryButton = false;
  }

  async activateBiometryConfiguration(): Promise<void> {
    const credentials = await savedCredentials();
    const phone = await memberPhone();
    this.activateBiometryButton = !credentials || !phone || credentials.username === phone;
  }

  /** Brings all fields up to date, in the background. */
  biometryManager(): void {
    void this.checkIfSensorIsAvailable()
      .catch(() => undefined)
      .then(() => this.checkIfLoginCredentialsAreSaved())
      .catch(() => undefined)
      .then(() => this.activateBiometryConfiguration());
  }

  /** Whether the member who has just come home is offered biometric login. */
  async showBiometryActivationAlert(): Promise<boolean> {
    try {
      await this.checkIfSensorIsAvailable();
      // At the login itself nobody's record was stored yet, and not every way in goes through it.
      await this.activateBiometryConfiguration();
      const credentials = await savedCredentials();
      const ignored = await valueForKey<string[]>(StorageKeys.ignoredBiometry);
      const phone = await memberPhone();
      if (!this.sensorIsAvailable || !phone) return false;
      return credentials?.username !== phone && !ignored?.includes(phone);
    } catch {
      return false;
    }
  }

  /** Never offers it to this member again. */
  async ignoreBiometryActivation(): Promise<void> {
    const phone = await memberPhone();
    if (!phone) return;
    const ignored = (await storedValue<string[]>(StorageKeys.ignoredBiometry)) ?? [];
    await saveItem(StorageKeys.ignoredBiometry, JSON.stringify([...ignored, phone]));
  }

  /** Drops the credentials of a phone number whose password was reset; says whether it did. */
  async removeLoginCredentialsForForgotedPassword(phone: string): Promise<boolean> {
    if ((await savedCredentials())?.username !== phone) return false;
    await this.removeLoginCredentials();
    return true;
  }
}
