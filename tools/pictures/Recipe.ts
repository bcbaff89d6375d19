/** A drawing and the size in which it becomes a picture: three to four times that on the screen. */
export interface Recipe {
  file: `${string}.${"png" | "webp"}`;
  width: number;
  height: number;
  viewBox: string;
  content: string;
}
