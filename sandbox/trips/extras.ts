import type { PaxItemDetail } from "../../src/features/bookings/records/BookingPax";
import type { Flight, Trip } from "./Trip";

type Service = Pick<PaxItemDetail, "clusterCode" | "textAttributes" | "xbag">;

const bag: Service = { clusterCode: "XBAG", xbag: { maxWeight: 23, maxPieces: 1 } };
const meal: Service = { clusterCode: "MEAL" };

/** What can be booked for one passenger on one flight, by the codes under which its name is found. */
export const extras = {
  XBAG: bag,
  SURF: bag,
  SKIS: bag,
  OVHB: { clusterCode: "BLOG", textAttributes: "OVERHEAD BIN 14" },
  BBML: meal,
  CHML: meal,
  GFML: meal,
  SKML: meal,
  VGML: meal,
  VLML: meal,
  IFEC: { clusterCode: "EXTR", textAttributes: "PREMIUM" },
  PETC: { clusterCode: "PETS" },
  RAIL: { clusterCode: "RAIL", textAttributes: "RT4K7M2X" },
  MAAS: { clusterCode: "SPSV" },
  KRRF: "insurance",
} as const satisfies Record<string, Service | "insurance">;

export type ExtraCode = keyof typeof extras;

/** A passenger's extras on a flight. The first one always has a bag more, and children a meal. */
export const listExtras = ({ passengers }: Trip, place: number, flight: Flight): ExtraCode[] => [
  ...(passengers[place]?.salutation === "CHD" ? ["CHML" as const] : []),
  ...(place === 0 ? ["XBAG" as const] : []),
  ...flight.extras.filter((extra) => extra.place === place).map(({ code }) => code),
];
