export { coverWholeWindow, getAppWindow, useAppWindow } from "./appWindow";
