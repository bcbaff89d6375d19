/*
 * Reads and deletes the two lists that the import takes over. Both are read through loadList, and
 * passes kept by trip are turned into the newer form, one entry per passenger, so that the import
 * sees a single form.
 */
import { STORAGE_KEY_BOARDING_PASSES, STORAGE_KEY_BOOKING_RETRIEVALS } from "@/common/constants";
import { isRecord } from "@/common/isRecord";
import { logDebugInfo } from "@/services/platform/logging";
import { persistentStorage } from "@/services/platform/storage";

async function loadList(key: string): Promise<unknown[]> {
  // A missing key and a stored null both give an empty list, which the import takes as nothing to
  // do.
  const list: unknown = JSON.parse((await persistentStorage.getItem(key)) ?? "null") ?? [];
  // Throwing ends the import's stage before its deletion, so the stored value stays.
  if (!Array.isArray(list)) throw new TypeError("Something else is stored in place of the list");
  return list;
}

export const loadBookingsFromOldStorage = () => loadList(STORAGE_KEY_BOOKING_RETRIEVALS);

export const deleteBookingsFromOldStorage = () =>
  persistentStorage.removeItem(STORAGE_KEY_BOOKING_RETRIEVALS);

/** The older of two forms: trips with a pass for each traveller. */
function toPassengers(trip: unknown): unknown[] {
  // An entry that isn't a trip is passed on unchanged, for the later check to judge.
  if (!isRecord(trip) || !Array.isArray(trip.passengers)) return [trip];
  return trip.passengers.map((passenger: unknown) => {
    if (!isRecord(passenger)) return passenger;
    const { firstName, lastName, reference: bookingReference, pass } = passenger;
    return { firstName, lastName, bookingReference, passes: [pass] };
  });
}

/** The first entry tells the form of all. What they hold isn't checked yet. */
export async function loadBoardingPassesFromOldStorage(): Promise<unknown[]> {
  const list = await loadList(STORAGE_KEY_BOARDING_PASSES);
  const [first] = list;
  // Without a tripId the list is in the newer form already.
  if (!isRecord(first) || !first.tripId) return list;
  // Trips with two and one travellers become one flat list of three passengers.
  const passengers = list.flatMap(toPassengers);
  void logDebugInfo("migrateOldDataObject", passengers.length);
  return passengers;
}

export const deleteBoardingPassesFromOldStorage = () =>
  persistentStorage.removeItem(STORAGE_KEY_BOARDING_PASSES);
