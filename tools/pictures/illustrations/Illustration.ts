import type { Scene } from "./scene";

export interface Illustration {
  name: string;
  width: number;
  height: number;
  viewBox?: string;
  testID?: string;
  /** Keeps the scene inside this area. */
  clip?: string;
  scene: Scene;
  /** Lies beside the clipped scene. */
  frame?: Scene;
}
