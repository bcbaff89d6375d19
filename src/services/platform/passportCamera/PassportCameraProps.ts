import type { ScannedPassport } from "./ScannedPassport";

export interface PassportCameraProps {
  /** Off, the camera is free for other programs and nothing is read. */
  isOn: boolean;
  /** The part in the middle of the view that is read, as fractions of its width and height. */
  scanArea: { width: number; height: number };
  /** Called once; what the camera sees afterwards isn't read. */
  onRead: (passport: ScannedPassport) => void;
  /** There is no camera, another program holds it, or it may not be used. */
  onUnavailable: () => void;
}
