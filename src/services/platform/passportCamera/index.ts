export type { Size } from "./getScanRectangle";
export { PassportCamera, type PassportCameraProps } from "./PassportCamera";
export type { ScannedDate, ScannedPassport } from "./ScannedPassport";
