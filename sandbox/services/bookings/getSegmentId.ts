/** What a passenger has booked refers to its flight by this. */
export const getSegmentId = (journeyIndex: number, segmentIndex: number) =>
  `I0J${journeyIndex}S${segmentIndex}`;
