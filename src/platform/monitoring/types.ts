/** Tells the publisher how the app behaves on its members' phones. It never sees a request. */
export type Monitoring = {
  /** Nothing is collected before this. */
  start(options: { beaconUrl: string; applicationId: string }): void;
  /** Ties what follows to a member. */
  identifyUser(name: string): void;
};
