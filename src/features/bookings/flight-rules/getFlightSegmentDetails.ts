/*
 * Gathers what the passengers have booked on one segment. Each item that refers to the segment is
 * passed on by its type, and a special service also by its cluster code, to a small function that
 * writes into one shared Findings object. The free allowances come from a separate list through
 * getFreeBaggage and are added to the booked baggage at the end. Names that the booking doesn't
 * supply are looked up in the translations during the call, so these have to be loaded by then.
 */
import { addSpacesBetween } from "@/common/texts";
import { i18n } from "@/i18n/i18n";
import { logDebugInfo } from "@/services/platform/logging";
import type { BookingSegment } from "../records/BookingJourney";
import { type BookingPax, type PaxItemDetail, PaxItemDetailType } from "../records/BookingPax";
import { getPassengerName } from "../records/getPassengerName";
import type { MealExtra, OtherExtra, SegmentExtras } from "../records/SegmentExtras";
import { getFreeBaggage, isOnSegment } from "./getFreeBaggage";

/**
 * These are counted as baggage and also listed among the other extras.
 */
const BAGGAGE_WITH_OWN_LINE = ["SKIS", "SURF"];
/**
 * Codes from the BLOG cluster that count as baggage all the same.
 */
const BAGGAGE_WITHOUT_CLUSTER = ["SDPC", "THPC"];
const OVERHEAD_BIN = "OVHB";
const SERVICES_WITH_DETAILS = ["RAIL", "IFEC"];

const getServiceName = (code: string) => i18n.t(`ssr:${code}`);

/** What has been found so far; the lists stay empty where nothing of their kind is booked. */
interface Findings {
  baggage: SegmentExtras["extras"]["baggageExtraData"];
  seats: NonNullable<SegmentExtras["extras"]["seatData"]>;
  meals: MealExtra[];
  others: OtherExtra[];
}

/**
 * The entry must be a new object, because later duplicates raise its quantity in place. A
 * duplicate adds 1, and its remaining fields are dropped in favour of those of the first.
 */
function addOrCount<Entry extends { quantity: number }>(
  entries: Entry[],
  isSame: (entry: Entry) => boolean,
  entry: Entry,
) {
  const present = entries.find(isSame);
  if (present) present.quantity += 1;
  else entries.push(entry);
}

/**
 * Insurances without a code share one entry, and no text is looked up for them.
 */
function addInsurance({ others }: Findings, { priceComponents }: PaxItemDetail) {
  const code = priceComponents?.code ?? "";
  const extraText = code && i18n.t(`insurance:${code}`);
  const entry: OtherExtra = { extra: code, extraText, type: "INSURANCE", quantity: 1 };
  addOrCount(others, ({ extra }) => extra === code, entry);
}

/**
 * The weight counts once for each item, whatever its number of pieces; an item without xbag adds
 * nothing.
 */
function addBaggage({ baggage }: Findings, { xbag }: PaxItemDetail) {
  baggage.weightKG += xbag?.maxWeight ?? 0;
  baggage.quantity += xbag?.maxPieces ?? 0;
}

function addSportsBaggage(findings: Findings, detail: PaxItemDetail) {
  addBaggage(findings, detail);
  const { ssrCode, ssrText, xbag } = detail;
  if (!ssrCode || !BAGGAGE_WITH_OWN_LINE.includes(ssrCode)) return;
  const extraText = addSpacesBetween([ssrText, xbag && `(${xbag.maxWeight ?? 0}kg)`]);
  // Pushed without looking for an equal entry, so two pairs of skis give two lines, each with its
  // own weight.
  findings.others.push({ extra: ssrCode, quantity: 1, extraText });
}

function addStowedItem(findings: Findings, detail: PaxItemDetail) {
  const { ssrCode, ssrText, textAttributes } = detail;
  if (ssrCode && BAGGAGE_WITHOUT_CLUSTER.includes(ssrCode)) addBaggage(findings, detail);
  if (ssrCode !== OVERHEAD_BIN) return;
  // A text that only repeats the code tells a passenger nothing, so the translated name replaces
  // it.
  const name = ssrText === ssrCode ? getServiceName(ssrCode) : ssrText;
  // "OVERHEAD BIN 12" is cut to "12", since the name before it already says what it is.
  const extraText = addSpacesBetween([name, textAttributes?.replace("OVERHEAD BIN ", "")]);
  findings.others.push({ extra: ssrCode, quantity: 1, extraText });
}

function addMeal({ meals }: Findings, detail: PaxItemDetail, passengerName: string) {
  const { ssrText, clusterCode } = detail;
  const code = detail.ssrCode ?? "";
  logDebugInfo("FOUND MEAL ", clusterCode);
  const entry = {
    passengerName,
    meal: code,
    mealText: ssrText || getServiceName(code),
    quantity: 1,
  };
  // Meals are matched by code alone, across passengers: an entry bears the name of the first one
  // who has that meal.
  addOrCount(meals, ({ meal }) => meal === code, entry);
}

function addOtherService({ others }: Findings, detail: PaxItemDetail) {
  const { ssrText, clusterCode, textAttributes } = detail;
  const ssrCode = detail.ssrCode ?? "";
  logDebugInfo("FOUND Other extra ", clusterCode);
  const entry: OtherExtra = {
    extra: ssrCode,
    extraText: ssrText || getServiceName(ssrCode),
    type: "OTHER",
    quantity: 1,
  };
  // Has to be set before the entry is handed over. When the code is already listed, the details of
  // the first entry remain.
  if (SERVICES_WITH_DETAILS.includes(ssrCode) && textAttributes) entry.otherData = textAttributes;
  addOrCount(others, ({ extra }) => extra === ssrCode, entry);
}

/**
 * Keys are cluster codes. A service whose cluster has no key here leaves no trace in the result,
 * so a new cluster needs an entry.
 */
const serviceClusters: Record<
  string,
  (findings: Findings, detail: PaxItemDetail, passengerName: string) => void
> = {
  XBAG: addSportsBaggage,
  BLOG: addStowedItem,
  MEAL: addMeal,
  EXTR: addOtherService,
  PETS: addOtherService,
  RAIL: addOtherService,
  SPSV: addOtherService,
};

/**
 * Item types without a case are passed over. The returned values have no meaning; the caller
 * ignores them.
 */
function addDetail(findings: Findings, detail: PaxItemDetail, passengerName: string) {
  switch (detail.paxItemDetailType) {
    case PaxItemDetailType.Insurance:
      return addInsurance(findings, detail);
    case PaxItemDetailType.SeatReservation:
      return findings.seats.push({ seat: detail.seat ?? "", passengerName });
    case PaxItemDetailType.SpecialService:
      return serviceClusters[detail.clusterCode ?? ""]?.(findings, detail, passengerName);
  }
}

/**
 * Lets a reader of the result test for presence alone, without looking at the length.
 */
const unlessEmpty = <Entry>(entries: Entry[]) => (entries.length > 0 ? entries : undefined);

/** Seats, baggage, meals and services that the passengers have on one segment. */
export function getFlightSegmentDetails(
  segment: BookingSegment,
  paxDetails: readonly PaxItemDetail[],
  passengers: readonly BookingPax[],
): SegmentExtras {
  // Created anew for each call, as the functions above change it in place.
  const findings: Findings = {
    baggage: { quantity: 0, weightKG: 0 },
    seats: [],
    meals: [],
    others: [],
  };
  for (const passenger of passengers) {
    for (const detail of passenger.itemDetails ?? []) {
      // The filter comes first, because the functions behind addDetail no longer look at the
      // segment.
      if (isOnSegment(detail, segment)) addDetail(findings, detail, getPassengerName(passenger));
    }
  }

  const free = getFreeBaggage(segment, paxDetails);
  const { baggage, seats, meals, others } = findings;
  return {
    flightSegment: segment,
    extras: {
      baggageFreeData: free,
      baggageExtraData: baggage,
      baggageCombinedData: {
        ...free,
        weightKG: baggage.weightKG + free.weightKG,
        quantity: baggage.quantity + free.quantity,
      },
      seatData: unlessEmpty(seats),
      mealData: unlessEmpty(meals),
      otherData: unlessEmpty(others),
    },
  };
}
