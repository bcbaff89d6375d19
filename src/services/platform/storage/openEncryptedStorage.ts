import * as SecureStore from "expo-secure-store";
import { createMMKV, deleteMMKV, type MMKV } from "react-native-mmkv";
import { callPatiently } from "@/common/callPatiently";
import { createRandomKey } from "../randomness";

/**
 * A keychain that can't answer now throws, and the stored data stays as it is. One that has lost the
 * key answers with null: nobody can read the old data any more, so it makes room.
 */
export async function openEncryptedStorage(instance: string): Promise<MMKV> {
  const keychainEntry = `${instance}-key`;
  let encryptionKey = await callPatiently(() => SecureStore.getItemAsync(keychainEntry));
  if (!encryptionKey) {
    const newKey = createRandomKey();
    deleteMMKV(instance);
    await callPatiently(() =>
      SecureStore.setItemAsync(keychainEntry, newKey, {
        keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
      }),
    );
    encryptionKey = newKey;
  }
  return createMMKV({
    id: instance,
    encryptionKey,
    encryptionType: "AES-256",
    recoveryStrategy: "recover-on-error",
  });
}
