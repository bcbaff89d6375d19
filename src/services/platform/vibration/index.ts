export { vibrate } from "./vibrate";
