export const TourOperatorStep = {
  FLIGHT_SEARCH: 0,
  SECOND_FLIGHT_SEARCH: 1,
  PASSENGERS: 2,
  CONFIRMATION: 3,
} as const;

/** One step forward or back; who flies one way has no second flight. */
export const getNeighbourStep = (step: number, direction: 1 | -1, isOneWay: boolean) => {
  const neighbour = step + direction;
  const isSkipped = isOneWay && neighbour === TourOperatorStep.SECOND_FLIGHT_SEARCH;
  return isSkipped ? neighbour + direction : neighbour;
};
