import { addSpacesBetween } from "@/common/texts";
import { i18n } from "@/i18n/i18n";
import { logDebugInfo } from "@/services/platform/logging";
import type { BookingSegment } from "../records/BookingJourney";
import type {
  BookingPax,
  FlightJourneyPaxItemDetail,
  InsurancePaxItemDetail,
  PaxItemDetail,
  Ssr2PaxSegmentDetail,
} from "../records/BookingPax";
import { getPassengerName } from "../records/getPassengerName";
import type { MealExtra, OtherExtra, SegmentExtras } from "../records/SegmentExtras";
import { getFreeBaggage } from "./getFreeBaggage";

const BAGGAGE_WITH_OWN_LINE = ["SKIS", "SURF"];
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

function addOrCount<Entry extends { quantity: number }>(
  entries: Entry[],
  isSame: (entry: Entry) => boolean,
  entry: Entry,
) {
  const present = entries.find(isSame);
  if (present) present.quantity += 1;
  else entries.push(entry);
}

function addInsurance({ others }: Findings, { priceComponents }: InsurancePaxItemDetail) {
  const code = priceComponents?.code ?? "";
  const extraText = code && i18n.t(`insurance:${code}`);
  const entry: OtherExtra = { extra: code, extraText, type: "INSURANCE", quantity: 1 };
  addOrCount(others, ({ extra }) => extra === code, entry);
}

function addBaggage({ baggage }: Findings, { xbag }: Ssr2PaxSegmentDetail) {
  baggage.weightKG += xbag?.maxWeight ?? 0;
  baggage.quantity += xbag?.maxPieces ?? 0;
}

function addSportsBaggage(findings: Findings, detail: Ssr2PaxSegmentDetail) {
  addBaggage(findings, detail);
  const { ssrCode, ssrText = "", xbag } = detail;
  if (!BAGGAGE_WITH_OWN_LINE.includes(ssrCode)) return;
  const extraText = addSpacesBetween([ssrText, xbag && `(${xbag.maxWeight ?? 0}kg)`]);
  findings.others.push({ extra: ssrCode, quantity: 1, extraText });
}

function addStowedItem(findings: Findings, detail: Ssr2PaxSegmentDetail) {
  const { ssrCode, ssrText, textAttributes = "" } = detail;
  if (BAGGAGE_WITHOUT_CLUSTER.includes(ssrCode)) addBaggage(findings, detail);
  if (ssrCode !== OVERHEAD_BIN) return;
  const name = ssrText === ssrCode ? getServiceName(ssrCode) : ssrText;
  const extraText = addSpacesBetween([name, textAttributes.replace("OVERHEAD BIN ", "")]);
  findings.others.push({ extra: ssrCode, quantity: 1, extraText });
}

function addMeal({ meals }: Findings, detail: Ssr2PaxSegmentDetail, passengerName: string) {
  const { ssrCode: code = "", ssrText, clusterCode } = detail;
  logDebugInfo("FOUND MEAL ", clusterCode);
  const entry = {
    passengerName,
    meal: code,
    mealText: ssrText || getServiceName(code),
    quantity: 1,
  };
  addOrCount(meals, ({ meal }) => meal === code, entry);
}

function addOtherService({ others }: Findings, detail: Ssr2PaxSegmentDetail) {
  const { ssrCode, ssrText, clusterCode, textAttributes } = detail;
  logDebugInfo("FOUND Other extra ", clusterCode);
  const entry: OtherExtra = {
    extra: ssrCode,
    extraText: ssrText || getServiceName(ssrCode),
    type: "OTHER",
    quantity: 1,
  };
  if (SERVICES_WITH_DETAILS.includes(ssrCode) && textAttributes) entry.otherData = textAttributes;
  addOrCount(others, ({ extra }) => extra === ssrCode, entry);
}

const serviceClusters: Record<
  string,
  (findings: Findings, detail: Ssr2PaxSegmentDetail, passengerName: string) => void
> = {
  XBAG: addSportsBaggage,
  BLOG: addStowedItem,
  MEAL: addMeal,
  EXTR: addOtherService,
  PETS: addOtherService,
  RAIL: addOtherService,
  SPSV: addOtherService,
};

function addDetail(findings: Findings, detail: PaxItemDetail, passengerName: string) {
  switch (detail.paxItemDetailType) {
    case "InsurancePaxItemDetail":
      return addInsurance(findings, detail);
    case "Asr2PaxSegmentDetail":
      return findings.seats.push({ seat: detail.seat ?? "", passengerName });
    case "Ssr2PaxSegmentDetail":
      return serviceClusters[detail.clusterCode ?? ""]?.(findings, detail, passengerName);
  }
}

const isOnSegment = (detail: PaxItemDetail, { segmentId }: BookingSegment) =>
  detail.paxItemDetailType !== "FlightJourneyPaxItemDetail" &&
  detail.segmentRef?.segmentId === segmentId;

const unlessEmpty = <Entry>(entries: Entry[]) => (entries.length > 0 ? entries : undefined);

/** Seats, baggage, meals and services that the passengers have on one segment. */
export function getFlightSegmentDetails(
  segment: BookingSegment,
  paxDetails: readonly FlightJourneyPaxItemDetail[] | undefined,
  passengers: readonly BookingPax[],
): SegmentExtras {
  const findings: Findings = {
    baggage: { quantity: 0, weightKG: 0 },
    seats: [],
    meals: [],
    others: [],
  };
  for (const passenger of passengers) {
    for (const detail of passenger.itemDetails ?? []) {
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
