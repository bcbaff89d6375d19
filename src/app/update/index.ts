export { ForceUpdate } from "./ForceUpdate";
export { ForceUpdateGate } from "./ForceUpdateGate";
export { useForceUpdate } from "./useForceUpdate";
export { useNotifyUpdate } from "./useNotifyUpdate";
