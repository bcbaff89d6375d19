import * as SecureStore from "expo-secure-store";
import { createMMKV, deleteMMKV, type MMKV } from "react-native-mmkv";
import { createRandomKey } from "../randomness";

/**
 * A keychain that can't answer now throws, and the stored data stays as it is. One that has lost the
 * key answers with null: nobody can read the old data any more, so it makes room.
 */
export async function openEncryptedStorage(instance: string): Promise<MMKV> {
  const keychainEntry = `${instance}-key`;
  let encryptionKey = await SecureStore.getItemAsync(keychainEntry);
  if (!encryptionKey) {
    encryptionKey = createRandomKey();
    deleteMMKV(instance);
    await SecureStore.setItemAsync(keychainEntry, encryptionKey, {
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    });
  }
  return createMMKV({
    id: instance,
    encryptionKey,
    encryptionType: "AES-256",
    recoveryStrategy: "recover-on-error",
  });
}
