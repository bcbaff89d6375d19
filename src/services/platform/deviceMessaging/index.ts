export { deviceMessaging } from "./deviceMessaging";
