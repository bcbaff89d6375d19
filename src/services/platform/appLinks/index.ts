export { forgetLaunchLink, getLaunchLink, subscribeToAppLinks } from "./appLinks";
