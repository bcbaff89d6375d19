import * as SecureStore from "expo-secure-store";
import { createMMKV, deleteMMKV, type MMKV } from "react-native-mmkv";
import { createRandomKey } from "../randomness";

const INSTANCE = "persistent-storage";
const KEYCHAIN_ENTRY = "persistent-storage-key";

/**
 * A keychain that can't answer now throws, and the stored data stays as it is. One that has lost the
 * key answers with null: nobody can read the old data any more, so it makes room.
 */
export async function openEncryptedStorage(): Promise<MMKV> {
  let encryptionKey = await SecureStore.getItemAsync(KEYCHAIN_ENTRY);
  if (!encryptionKey) {
    encryptionKey = createRandomKey();
    deleteMMKV(INSTANCE);
    await SecureStore.setItemAsync(KEYCHAIN_ENTRY, encryptionKey, {
      keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    });
  }
  return createMMKV({
    id: INSTANCE,
    encryptionKey,
    encryptionType: "AES-256",
    recoveryStrategy: "recover-on-error",
  });
}
