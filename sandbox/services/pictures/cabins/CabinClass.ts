/** Measures in metres, colours as in the drawing. */
export interface CabinClass {
  /** Where the seats of a row stand, from the middle of the aeroplane. */
  seats: number[];
  seatWidth: number;
  pitch: number;
  /** How high the seats reach above the floor. */
  height: number;
  fabric: string;
  shade: string;
  headrest: string;
  /** The cabin's mood light. */
  glow: string;
  wall: string;
  isLieFlat?: boolean;
}
