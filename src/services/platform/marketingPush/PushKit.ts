/** The marketing kit, which sends messages about booked flights. Its token isn't the inbox's. */
export interface PushKit {
  isPushEnabled(): Promise<boolean>;
  enablePush(): Promise<void>;
  getSystemToken(): Promise<string | undefined>;
  /** By which the kit's own back office knows this installation. */
  getDeviceId(): Promise<string>;
}
