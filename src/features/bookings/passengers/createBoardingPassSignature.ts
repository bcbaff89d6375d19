/** Equal for a passenger of a booking and for whoever a pass was printed for; letter case counts. */
export const createBoardingPassSignature = (
  origin: string | null | undefined,
  destination: string | null | undefined,
  bookingReference: string | null | undefined,
  firstName: string | null | undefined,
  lastName: string | null | undefined,
): string => [origin, destination, bookingReference, firstName, lastName].join("-");
