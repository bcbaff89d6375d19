export type { PassportCameraProps } from "./PassportCameraProps";
export type { ScannedDate, ScannedPassport } from "./ScannedPassport";
