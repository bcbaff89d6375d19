/*
 * Makes the addresses of pages on other hosts from build variables, each passed through
 * resolveAddress. Only the baggage report and the duty-free shop depend on the language, through
 * the two parameters.
 */
import { getBuildVariable } from "@/common/buildVariables";
import { resolveAddress } from "@/services/platform/links";
import type { Links } from "./Link";

/**
 * Encoded once as "utm_source=Skarvo&utm_medium=lp&..." without a leading "?", which the shop's
 * address adds: the start page "/en/" gives "/en/?utm_source=Skarvo&...".
 */
const DUTY_FREE_CAMPAIGN = new URLSearchParams({
  utm_source: "Skarvo",
  utm_medium: "lp",
  utm_term: "taxfree",
  utm_content: "Tevaro",
  utm_campaign: "Skarvo_Web",
}).toString();

const getAddress = (setting: string) => resolveAddress(getBuildVariable(setting));

/**
 * Names the keys that the function must return; a further outside page needs an entry here and an
 * address below.
 */
type OutsideLink =
  "baggageReport" | "tevaro" | "x" | "instagram" | "facebook" | "youtube" | "holiday";

/** The pages that lie elsewhere than on the airline's website; "" or a bare path without a setting. */
export const getOutsideLinks = (
  baggageReportLocale: string,
  dutyFreeStartPage: string,
): Pick<Links, OutsideLink> => ({
  baggageReport: `${getAddress("URL_BAGGAGE_REPORT")}/baggage/#/skarvo/${baggageReportLocale}/main-menu`,
  tevaro: `${getAddress("URL_DUTY_FREE_SHOP")}${dutyFreeStartPage}?${DUTY_FREE_CAMPAIGN}`,
  x: getAddress("URL_X"),
  instagram: getAddress("URL_INSTAGRAM"),
  facebook: getAddress("URL_FACEBOOK"),
  youtube: getAddress("URL_YOUTUBE"),
  holiday: `${getAddress("URL_HOLIDAY_PARTNER")}/mail/Skarvo_App`,
});
