export { applicationSettings } from "./applicationSettings";
