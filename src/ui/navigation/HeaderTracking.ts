/** With a tag of its own a header button is tracked outside every region too. */
export interface HeaderTracking {
  headerLeftIdentityTag?: string;
  headerLeftTrackingData?: object;
  headerRightIdentityTag?: string;
  headerRightTrackingData?: object;
}
