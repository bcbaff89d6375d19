/*
 * Keeps secrets in the device's secure store. The entry name is the same for all, so only the
 * service name keeps them apart. Reading and writing go through callPatiently, removing doesn't.
 */
import * as SecureStore from "expo-secure-store";
import { callPatiently } from "@/common/callPatiently";

const ENTRY = "secret";

/** Holds one secret text per service name. A keychain that can't answer now throws. */
interface Keychain {
  getSecret(service: string): Promise<string | null>;
  setSecret(service: string, secret: string): Promise<void>;
  removeSecret(service: string): Promise<void>;
}

export const keychain: Keychain = {
  getSecret: (service) =>
    callPatiently(() => SecureStore.getItemAsync(ENTRY, { keychainService: service })),
  // On iOS the secret is readable from the first unlock after a restart, and never moves to
  // another device.
  setSecret: (service, secret) =>
    callPatiently(() =>
      SecureStore.setItemAsync(ENTRY, secret, {
        keychainService: service,
        keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
      }),
    ),
  removeSecret: (service) => SecureStore.deleteItemAsync(ENTRY, { keychainService: service }),
};
