export { type Notice, NoticeDuration } from "./Notice";
export { showNotice } from "./showNotice";
