export { loadInboxMessages } from "./loadInboxMessages";
export { getPushToken } from "./server/getPushToken";
