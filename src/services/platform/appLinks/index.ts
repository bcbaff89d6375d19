export { getLaunchLink, subscribeToAppLinks } from "./appLinks";
