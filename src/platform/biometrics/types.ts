/** "faceAndTouchId": biometrics of either kind, as Android reports them. */
export type SensorKind = 'touchId' | 'faceId' | 'faceAndTouchId';

export type Biometrics = {
  /** The sensor that this person can use now; null when there is none, or none is set up. */
  sensor(): Promise<SensorKind | null>;
  /** Shows the system's prompt. False when cancelled or not recognised; fails when not shown. */
  prompt(texts: { message: string; cancel: string }): Promise<boolean>;
};
