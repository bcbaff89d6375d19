import { MessageCode } from "@/services/backend/delivery/enumerations";
import type { FlightSegment } from "@/services/backend/delivery/flightRecords";
import { formatPaxName } from "../passengers/passengerRules";
import type { HintMessage, HintMessageWithClipboardText } from "./AlertInfoModal";
import type { CheckinResult } from "./checkInResult";

/** Finds the texts below "success" in the namespace "oci". */
type Translate = (key: string, values?: Record<string, string | undefined>) => string;

export interface NormalizedCheckinResponse {
  title: string;
  subtitle: string;
  hintMessages: HintMessage[];
  hintMessagesWithClipboardText: HintMessageWithClipboardText[];
  hasFailed: boolean;
  isIncomplete: boolean;
}

const hints: Partial<Record<MessageCode, string>> = {
  [MessageCode.NOT_ACCEPTED_SOME_PAX]: "not_accepted_some_pax",
  [MessageCode.NOT_ACCEPTED_ALL_PAX]: "not_accepted_all_pax",
  [MessageCode.NOT_ELIGIBLE_BOARDING_PASS_SOME_PAX]: "not_eligible_boarding_pass_some_pax",
  [MessageCode.NOT_ELIGIBLE_BOARDING_PASS_ALL_PAX]: "not_eligible_boarding_pass_all_pax",
  [MessageCode.STATUS_CHANGE_CONFIRMED_TO_WAITLIST]: "status_change_confirmed_to_waitlist",
};

/** Each flight of another airline has a reference of its own, which that airline asks for. */
const segmentHints: Partial<Record<MessageCode, string>> = {
  [MessageCode.NO_CHECKIN_FOR_FEEDER]: "no_checkin_for_feeder",
  [MessageCode.NOT_ACCEPTED_DEFEEDER]: "not_accepted_defeeder",
};

const getHintKey = (hint: string) => `business_errors.${hint}.hint_message`;

export const createHintMessageForUndeliveryableSegments = (
  key: string,
  translate: Translate,
  segments: readonly FlightSegment[],
): HintMessageWithClipboardText[] =>
  segments.map(({ originId, destinationId, carrierId, airlineRecordLocator }) => ({
    message: translate(key, { from: originId, to: destinationId, carrier: carrierId }),
    clipboardText: airlineRecordLocator,
  }));

/** Puts into words what has come of a check-in. */
export const normalizeCheckinResponse = (
  { affectedPax, isAnybodyAccepted, messageCodes, pax, undeliverableSegments }: CheckinResult,
  translate: Translate,
): NormalizedCheckinResponse => {
  if (isAnybodyAccepted && affectedPax.length === 0) {
    return {
      title: translate("title"),
      subtitle: translate("subtitle"),
      hintMessages: [],
      hintMessagesWithClipboardText: [],
      hasFailed: false,
      isIncomplete: false,
    };
  }

  const affectedIds = new Set(affectedPax.map(({ paxId }) => paxId));
  const names = pax
    .filter(({ id }) => affectedIds.has(id))
    .map(formatPaxName)
    .join(", ");
  const generalCodes = messageCodes.filter((code) => !segmentHints[code]);
  const hasFailed = !isAnybodyAccepted || messageCodes.includes(MessageCode.NOT_ACCEPTED_ALL_PAX);
  const isIncomplete = messageCodes.some((code) => code !== MessageCode.NOT_ACCEPTED_ALL_PAX);

  const getSubtitleKey = () => {
    if (hasFailed) return "checkin_failed_subtitle";
    if (isIncomplete) return "checkin_successful_further_steps_subtitle";
    return "checkin_partly_successful_subtitle";
  };

  return {
    title: translate(`business_errors.checkin_${hasFailed ? "failed" : "incomplete"}_title`),
    subtitle: translate(`business_errors.${getSubtitleKey()}`),
    hintMessages: [
      ...(isAnybodyAccepted ? [] : ["not_accepted"]),
      ...generalCodes.map((code) => hints[code] ?? "other"),
    ].map((hint) => ({ message: translate(getHintKey(hint), { pax: names }) })),
    hintMessagesWithClipboardText: messageCodes.flatMap((code) => {
      const hint = segmentHints[code];
      if (!hint) return [];
      return createHintMessageForUndeliveryableSegments(
        getHintKey(hint),
        translate,
        undeliverableSegments,
      );
    }),
    hasFailed,
    isIncomplete,
  };
};
