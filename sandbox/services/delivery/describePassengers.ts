import type { z } from "zod";
import type { deliveryPax } from "../../../src/services/backend/delivery/paxRecords";
import { listMissingCriteria, type Trip } from "../../trips";

/** As it is sent: whoever hasn't chosen yet has no `selected`. */
type PassengerRecord = z.input<typeof deliveryPax>;

const types = { MR: "ADULT", MRS: "ADULT", CHD: "CHILD", INF: "INFANT" } as const;

/** The app expects at least 16 letters and digits. */
const getPaxId = ({ recordLocator }: Trip, place: number) =>
  `${recordLocator}PAX${String(place + 1).padStart(7, "0")}`;

/** The first infant flies on the first adult's lap, the second on the second's. */
const findCompanion = ({ passengers }: Trip, place: number) => {
  const listPlaces = (type: string) =>
    [...passengers.entries()]
      .filter(([, { salutation }]) => types[salutation] === type)
      .map(([index]) => index);
  return listPlaces("ADULT")[listPlaces("INFANT").indexOf(place)];
};

export const describePassengers = (trip: Trip): PassengerRecord[] =>
  trip.passengers.map((passenger, place) => {
    const { salutation, firstName, lastName, gender, travelData } = passenger;
    const companion = findCompanion(trip, place);
    return {
      gender,
      ...travelData,
      id: getPaxId(trip, place),
      paxTypeId: types[salutation],
      firstName,
      lastName,
      ...(companion !== undefined && { accompanyingPaxId: getPaxId(trip, companion) }),
      missingAcceptanceCriteria: listMissingCriteria(passenger),
    };
  });
