import type { ServiceBookingPassenger } from "../records/ServiceBooking";

interface PassengerPage {
  id: number;
  /** Absent until its form has been completed. */
  passenger?: ServiceBookingPassenger;
}

/** The forms of all passengers and the place of the one that is shown. */
export interface PassengerPages {
  pages: PassengerPage[];
  shown: number;
}

export const firstPassengerPage: PassengerPages = { pages: [{ id: 0 }], shown: 0 };

const isIncomplete = ({ passenger }: PassengerPage) => !passenger;

/** Stores the shown passenger and shows the last one, or who is still missing. */
export const storePassenger = (
  { pages, shown }: PassengerPages,
  passenger: ServiceBookingPassenger,
): PassengerPages => {
  const stored = pages.map((page, index) => (index === shown ? { ...page, passenger } : page));
  const last = stored.length - 1;
  const missing = stored.findIndex(isIncomplete);
  return { pages: stored, shown: shown === last && missing >= 0 ? missing : last };
};

export const addPassenger = ({ pages }: PassengerPages): PassengerPages => ({
  pages: [...pages, { id: (pages.at(-1)?.id ?? 0) + 1 }],
  shown: pages.length,
});

export const showPreviousPassenger = ({ pages, shown }: PassengerPages): PassengerPages => ({
  pages,
  shown: shown - 1,
});

export const removePassenger = ({ pages, shown }: PassengerPages): PassengerPages => ({
  pages: pages.filter((_, index) => index !== shown),
  shown: shown - 1,
});

/** All passengers, once the last form was the only one left to complete. */
export const getCompletePassengers = (before: PassengerPages, after: PassengerPages) =>
  before.shown === before.pages.length - 1 && !after.pages.some(isIncomplete)
    ? after.pages.flatMap(({ passenger }) => passenger ?? [])
    : undefined;
