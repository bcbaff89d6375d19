export { catchBackButton } from "./catchBackButton";
export { connectScreens } from "./connectScreens";
