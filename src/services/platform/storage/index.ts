export { connectToOtherTabs } from "./connectToOtherTabs";
export { encryptedStorage } from "./encryptedStorage";
export { STATE_RECORD_KEY } from "./KeyValueStorage";
export { persistentStorage } from "./persistentStorage";
