/*
 * Builds a web address from a configured template and the data of one booking. The market of the
 * current language fills the template's placeholder, then the booking's data are appended as query
 * parameters behind those the template already has.
 */
import { NUMERIC_DATE_FORMAT } from "@/common/dateFormats";
import { getFormattedDateOnly, removeTime } from "@/common/dates";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getCurrentLocaleInfo } from "@/i18n/locales";
import { isIOS } from "@/services/platform/platform";

interface ManageBookingRequest {
  bookingReference: string;
  lastName: string;
  flightDate: string;
  /** Counts only together with the tour operator's code. */
  isTO?: boolean;
  tourOperator?: string;
  openExtra?: string;
  /**
   * Sent even when false; leaving it out makes it true.
   */
  search?: boolean;
}

/**
 * Where passengers change their booking on the airline's website; "" without the data that find the
 * booking there, or while no readable address is configured.
 */
export const getMMBURL = (
  {
    bookingReference,
    lastName,
    flightDate,
    isTO,
    tourOperator,
    openExtra,
    search = true,
  }: ManageBookingRequest,
  anchor = "",
): string => {
  if (!bookingReference || !lastName || !flightDate) return "";

  // An empty first template counts as none, hence `||` and not `??`.
  const template =
    getConfigValue(ConfigValues.BASE_LINK_MMB) || getConfigValue(ConfigValues.LINK_MMB);
  const address = template.replace(/<(market|lang)>/, getCurrentLocaleInfo().market);
  // `new URL` throws on what it can't read, so this check has to stay before it.
  if (!URL.canParse(address)) return "";

  const url = new URL(address);
  // The order here is the order in the address. Spreading `false`, `undefined` or "" adds nothing,
  // so optional names are missing altogether, while an empty anchor still gives `anchor=`. Both
  // "seat" and "#seat" are sent as %23seat.
  const parameters = {
    bookingNumber: bookingReference,
    lastName,
    outboundDate: getFormattedDateOnly(removeTime(flightDate), NUMERIC_DATE_FORMAT),
    search: String(search),
    ...(isTO && tourOperator && { isTO: "true", tourOperator }),
    ...(openExtra && { openExtra }),
    utm_source: isIOS ? "IOS" : "Android",
    utm_medium: "app",
    ref: "app",
    anchor: anchor && `#${anchor.replace(/^#/, "")}`,
  };
  for (const [name, value] of Object.entries(parameters)) url.searchParams.append(name, value);
  return url.toString();
};
