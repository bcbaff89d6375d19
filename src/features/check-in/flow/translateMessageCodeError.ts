/*
 * Turns the message codes of a delivery into the title and subtitle of a refusal, or into
 * undefined when none of the codes bars the check-in.
 */
import { MessageCode } from "@/services/backend/delivery/enumerations";

/** What keeps everybody from checking in here; all other codes let the check-in go on. */
const refusals: Partial<Record<MessageCode, string>> = {
  [MessageCode.ACCEPTANCE_NOT_OPEN]: "acceptance_not_open",
  [MessageCode.ACCEPTANCE_CLOSED]: "acceptance_closed",
  [MessageCode.ACCEPTANCE_GATED]: "acceptance_closed",
  [MessageCode.ACCEPTANCE_FINALISED]: "acceptance_closed",
  [MessageCode.NOT_ELIGIBLE_CHECKIN_ALL_PAX]: "not_eligible_checkin_all_pax",
};

export interface BusinessErrorContent {
  title: string;
  subtitle: string;
}

/**
 * The first code with an entry wins, in the order given. Codes without one become undefined, which
 * find(Boolean) passes over; an empty list gives undefined, too.
 */
export const findRefusal = (messageCodes: readonly MessageCode[]) =>
  messageCodes.map((code) => refusals[code]).find(Boolean);

export const translateMessageCodeError = (
  messageCodes: readonly MessageCode[],
  translate: (key: string) => string,
): BusinessErrorContent | undefined => {
  const refusal = findRefusal(messageCodes);
  if (!refusal) return undefined;
  const translatePart = (part: string) => translate(`oci:business_errors.${refusal}.${part}`);
  return { title: translatePart("title"), subtitle: translatePart("subtitle") };
};
