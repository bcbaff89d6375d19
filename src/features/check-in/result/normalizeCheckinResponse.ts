/*
 * Turns the state of a delivery after check-in into the title, subtitle and hints that a screen
 * shows. The states of the chosen passengers are sorted first and decide between failed,
 * incomplete and successful. The message codes are then mapped to hint keys, plain ones and ones
 * with a reference to copy, and the keys are translated. The subtitle of a success depends on
 * whether there are hints, so they have to be built before it.
 */
import { i18n } from "@/i18n/i18n";
import { EligibilityType, MessageCode } from "@/services/backend/delivery/enumerations";
import type { FlightSegment } from "@/services/backend/delivery/flightRecords";
import type {
  DeliverableFlightItem,
  DeliverableSegmentItem,
} from "@/services/backend/delivery/itemRecords";
import { findRefusal } from "../flow/translateMessageCodeError";
import { formatPaxName } from "../passengers/passengerRules";
import type { HintMessage, HintMessageWithClipboardText } from "./AlertInfoModal";
import { type CheckinResult, sortChosenItems } from "./checkInResult";

/** Finds the texts below "success" in the namespace "oci". */
type Translate = (key: string, values?: Record<string, string | undefined>) => string;

/**
 * Failed and incomplete exclude each other; when both are false, everybody chosen was accepted.
 */
export interface NormalizedCheckinResponse {
  title: string;
  subtitle: string;
  hintMessages: HintMessage[];
  hintMessagesWithClipboardText: HintMessageWithClipboardText[];
  /**
   * Nobody chosen was accepted, or somebody was refused and the service says that all were.
   */
  hasFailed: boolean;
  /** Somebody was accepted, and somebody wasn't. */
  isIncomplete: boolean;
  /** There is a boarding pass to come for somebody. */
  hasBoardingPass: boolean;
}

const {
  NO_CHECKIN_FOR_FEEDER,
  NOT_ACCEPTED_ALL_PAX,
  NOT_ACCEPTED_DEFEEDER,
  NOT_ACCEPTED_SOME_PAX,
  NOT_ELIGIBLE_BOARDING_PASS_ALL_PAX,
  NOT_ELIGIBLE_BOARDING_PASS_SOME_PAX,
  STATUS_CHANGE_CONFIRMED_TO_WAITLIST,
} = MessageCode;

/** What even those who are accepted still have to know. */
const furtherSteps: Partial<Record<MessageCode, string>> = {
  [NOT_ELIGIBLE_BOARDING_PASS_SOME_PAX]: "not_eligible_boarding_pass_some_pax",
  [NOT_ELIGIBLE_BOARDING_PASS_ALL_PAX]: "not_eligible_boarding_pass_all_pax",
  [STATUS_CHANGE_CONFIRMED_TO_WAITLIST]: "status_change_confirmed_to_waitlist",
};

/**
 * Looked up only while somebody is not accepted; a code that is in none of these tables falls back
 * to the hint "other".
 */
const refusals: Partial<Record<MessageCode, string>> = {
  [NOT_ACCEPTED_SOME_PAX]: "not_accepted_some_pax",
  [NOT_ACCEPTED_ALL_PAX]: "not_accepted_all_pax",
};

/** Each flight of another airline has a reference of its own, which that airline asks for. */
const segmentHints: Partial<Record<MessageCode, string>> = {
  [NO_CHECKIN_FOR_FEEDER]: "no_checkin_for_feeder",
  [NOT_ACCEPTED_DEFEEDER]: "not_accepted_defeeder",
};

/**
 * The key is relative to "success": for "other" it is business_errors.other.hint_message.
 */
const getHintKey = (hint: string) => `business_errors.${hint}.hint_message`;

/**
 * Makes one message per segment. The airline's name comes from i18n directly, because translate
 * finds only the texts below "success"; without a carrierId no name is looked up.
 */
export const createHintMessageForUndeliveryableSegments = (
  key: string,
  translate: Translate,
  segments: readonly FlightSegment[],
): HintMessageWithClipboardText[] =>
  segments.map(({ originId, destinationId, carrierId, airlineRecordLocator }) => ({
    message: translate(key, {
      from: originId,
      to: destinationId,
      carrier: carrierId && i18n.t(`carriers:${carrierId}`),
    }),
    clipboardText: airlineRecordLocator,
  }));

/**
 * Only an explicit refusal counts: a segment without a BOARDINGPASS entry isn't refused.
 */
const isPassRefused = ({ eligibilities }: DeliverableSegmentItem) =>
  eligibilities.some(
    ({ eligibilityType, allowed }) => eligibilityType === EligibilityType.BOARDINGPASS && !allowed,
  );

/**
 * One refused segment is enough to be named, even if the passenger gets a pass for another;
 * hasAnyPass can be true for the same item.
 */
const lacksPass = ({ deliverableSegments }: DeliverableFlightItem) =>
  deliverableSegments.some(isPassRefused);

/**
 * An item without segments has nothing that refuses a pass, so it counts as having one.
 */
const hasAnyPass = ({ deliverableSegments }: DeliverableFlightItem) =>
  deliverableSegments.length === 0 || !deliverableSegments.every(isPassRefused);

/**
 * Puts into words what has come of a check-in. Whether it has worked is told by the states of those who
 * were to be checked in; the service's codes add what there is left to do.
 */
export const normalizeCheckinResponse = (
  result: CheckinResult,
  translate: Translate,
): NormalizedCheckinResponse => {
  const { messageCodes, pax, flights } = result.delivery;
  const { chosen, accepted, refused, isEverybodyAccepted } = sortChosenItems(result);
  // The code for all passengers counts only if somebody was refused: "an" with it has failed, "aa"
  // with it has worked.
  const hasFailed =
    accepted.length === 0 || (!isEverybodyAccepted && messageCodes.includes(NOT_ACCEPTED_ALL_PAX));

  // Goes through the passengers rather than the items, so somebody with two refused flights is
  // named once. An empty name is left out, and the result is "" when there is nobody to name.
  const listNames = (items: DeliverableFlightItem[]) =>
    pax
      .filter(({ id }) => items.some(({ paxId }) => paxId === id))
      .flatMap((passenger) => formatPaxName(passenger) || [])
      .join(", ");
  // Only these two hints name people. For any other hint the lookup gives undefined, which is not
  // the same as "": see where the messages are built.
  const names: Record<string, string | undefined> = {
    not_accepted_some_pax: listNames(refused),
    not_eligible_boarding_pass_some_pax: listNames(chosen.filter(lacksPass)),
  };

  // The order matters: codes with a reference get their own list, further steps are told even when
  // everybody is accepted, and only then are the remaining codes dropped for a full success.
  const findHint = (code: MessageCode) => {
    if (segmentHints[code]) return undefined;
    if (furtherSteps[code]) return furtherSteps[code];
    if (isEverybodyAccepted) return undefined;
    // What keeps everybody else from checking in came too late for those who are accepted.
    if (findRefusal([code])) return "not_accepted_some_pax";
    return refusals[code] ?? "other";
  };
  const isSomebodyLeftOut = accepted.length > 0 && refused.length > 0;
  // A set, as several codes may lead to the same hint: "an" with NOT_ACCEPTED_SOME_PAX gives that
  // hint from the states and from the code, but it is shown once.
  const hints = new Set([
    // The states tell who it is, also where no code says so.
    isSomebodyLeftOut ? "not_accepted_some_pax" : undefined,
    ...messageCodes.map(findHint),
  ]);
  // A hint whose list of names is "" would name nobody and is dropped; undefined means that the
  // hint needs no names, so it stays.
  const hintMessages = [...hints].flatMap((hint) => {
    if (!hint || names[hint] === "") return [];
    return [{ message: translate(getHintKey(hint), { pax: names[hint] }) }];
  });
  const hintMessagesWithClipboardText = messageCodes.flatMap((code) => {
    const hint = segmentHints[code];
    if (!hint) return [];
    const segments = flights.flatMap(({ undeliverableSegments }) => undeliverableSegments);
    return createHintMessageForUndeliveryableSegments(getHintKey(hint), translate, segments);
  });

  // Failure has to be asked first, since a failed check-in doesn't have everybody accepted either
  // and would pass for incomplete.
  const getTextKeys = () => {
    if (hasFailed) {
      return ["business_errors.checkin_failed_title", "business_errors.checkin_failed_subtitle"];
    }
    if (!isEverybodyAccepted) {
      return [
        "business_errors.checkin_incomplete_title",
        "business_errors.checkin_partly_successful_subtitle",
      ];
    }
    // References to copy count as well, so a success with only those still points to further
    // actions.
    const hasFurtherSteps = hintMessages.length + hintMessagesWithClipboardText.length > 0;
    return [
      "title",
      hasFurtherSteps ? "business_errors.checkin_successful_further_steps_subtitle" : "subtitle",
    ];
  };
  const [title = "", subtitle = ""] = getTextKeys().map((key) => translate(key));

  // When nobody was accepted, a general hint leads the list, even without any code.
  return {
    title,
    subtitle,
    hintMessages: [
      ...(accepted.length === 0 ? [{ message: translate(getHintKey("not_accepted")) }] : []),
      ...hintMessages,
    ],
    hintMessagesWithClipboardText,
    hasFailed,
    isIncomplete: !hasFailed && !isEverybodyAccepted,
    hasBoardingPass:
      accepted.some(hasAnyPass) && !messageCodes.includes(NOT_ELIGIBLE_BOARDING_PASS_ALL_PAX),
  };
};
