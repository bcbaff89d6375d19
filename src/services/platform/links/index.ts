export { canOpenAddress } from "./canOpenAddress";
export { getScheme } from "./getScheme";
export { isAllowedAddress } from "./isAllowedAddress";
export { openAddress } from "./openAddress";
export { resolveAddress } from "./resolveAddress";
