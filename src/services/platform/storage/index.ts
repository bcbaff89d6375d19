export { connectToOtherTabs } from "./connectToOtherTabs";
export { encryptedStorage } from "./encryptedStorage";
export { persistentStorage } from "./persistentStorage";
export { STATE_RECORD_KEY } from "./stateRecordKey";
