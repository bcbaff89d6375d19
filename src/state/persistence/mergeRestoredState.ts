import { flightSearchSlice } from "@/features/flight-search";
import type { RootState } from "../RootState";

/**
 * Busy flags tell what runs in this process, never what ran in an earlier one: one left set by a
 * process that was closed during a refresh would refuse every refresh of this one. The network's
 * state, too, has been reported anew. A flight search ended with the screens that it was made on: its airports
 * would narrow the next one unseen, and the bank account of its purchase may be somebody else's.
 */
const withCurrentFlags = (restored: RootState, inMemory: RootState): RootState => ({
  ...restored,
  system: { ...restored.system, isOffline: inMemory.system.isOffline },
  bookings: {
    ...restored.bookings,
    isFetchingAll: inMemory.bookings.isFetchingAll,
    isFetchingSingle: inMemory.bookings.isFetchingSingle,
    isFetchingCAC: inMemory.bookings.isFetchingCAC,
  },
  boardingpasses: {
    ...restored.boardingpasses,
    isBoardingPassesLoading: inMemory.boardingpasses.isBoardingPassesLoading,
  },
  apis: {
    submitRequest: {
      ...restored.apis.submitRequest,
      isSubmitting: inMemory.apis.submitRequest.isSubmitting,
    },
    contactDetails: {
      ...restored.apis.contactDetails,
      isSubmitting: inMemory.apis.contactDetails.isSubmitting,
    },
  },
  flightSearch: {
    ...flightSearchSlice.reducer(
      restored.flightSearch,
      flightSearchSlice.actions.resetSelectedAirportsAndFlightData(),
    ),
    bankAccount: inMemory.flightSearch.bankAccount,
  },
});

/** Each stored field replaces the one in memory whole; fields that the record lacks stay. */
export function mergeRestoredState(stored: Partial<RootState>, inMemory: RootState): RootState {
  const mergedSlices = Object.entries(stored).map(([slice, fields]) => [
    slice,
    { ...inMemory[slice as keyof RootState], ...fields },
  ]);
  return withCurrentFlags({ ...inMemory, ...Object.fromEntries(mergedSlices) }, inMemory);
}
