export type { Size } from "./getScanRectangle";
export { PassportCamera } from "./PassportCamera";
export type { PassportCameraProps } from "./PassportCameraProps";
export type { ScannedDate, ScannedPassport } from "./ScannedPassport";
