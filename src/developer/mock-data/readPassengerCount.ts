const MOST_PASSENGERS = 50;

/** The number at the start of a typed text; undefined when no booking can have so many passengers. */
export const readPassengerCount = (text: string): number | undefined => {
  const count = Number.parseInt(text, 10);
  return count >= 1 && count <= MOST_PASSENGERS ? count : undefined;
};
