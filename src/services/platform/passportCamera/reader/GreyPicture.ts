/** Row by row, one point a byte, from 0 for black. */
export interface GreyPicture {
  width: number;
  height: number;
  points: Uint8Array;
}
