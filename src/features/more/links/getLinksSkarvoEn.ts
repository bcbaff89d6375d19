/*
 * Builds the same record of addresses as its German counterpart, for readers of English. Its pages
 * are spread over the website's /eu/ and /us/ branches, so the branch is part of each address or
 * of the folder that it starts with. Pages outside the website come from getOutsideLinks.
 */
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getOutsideLinks } from "./getOutsideLinks";
import type { Links } from "./Link";

export const getLinksSkarvoEn = (): Links => {
  const website = getConfigValue(ConfigValues.WEBSITE_HOST);
  // Both fee keys lead to this page, whereas the German list sends feesAndCharges to its terms.
  const usFeesAndCharges = `${website}/us/info-service/optional-service-fee.jsp`;
  const faq = `${website}/eu/help-contact/faq.jsp`;
  // Has neither host nor branch because it is used under both: usSecure puts /us/ before it and
  // travelUpdates /eu/.
  const travelAdvice = "flight-preparation/travel-advice";
  const baggage = `${website}/eu/flight-preparation/baggage-and-animals`;
  const partners = `${website}/eu/fly-enjoy/skarvo-partner`;

  // The second argument is the shop's start page, "/en/" here and "/" in German; the first is the
  // locale within the baggage report's address.
  return {
    ...getOutsideLinks("en-gb", "/en/"),
    privacy: `${website}/eu/help-contact/data-protection.jsp`,
    terms: `${website}/us/help-contact/usa-gtbc.jsp`,
    appr: `${website}/us/info-service/canada-key-terms-conditions-of-carriage.jsp`,
    mobApp: `${website}/eu/help-contact/imprint.jsp`,
    feesAndCharges: usFeesAndCharges,
    usFeesAndCharges,
    usSecure: `${website}/us/${travelAdvice}/api-form.jsp`,
    usCustomerCommitment: `${website}/us/info-service/customer-service-plan.jsp`,
    usTarmac: `${website}/us/info-service/tarmac-delay-plan.jsp`,
    searchAndBook: website + getConfigValue(ConfigValues.RELATIVE_LINK_SEARCH_AND_BOOK),
    baggage: `${baggage}/baggage.jsp`,
    contactUs: faq,
    faq,
    travelUpdates: `${website}/eu/${travelAdvice}/latest-travel-updates.jsp`,
    entryRegulations: `${website}/eu/prepare-your-flight/travel-advice/entry-regulations.jsp`,
    safetyPrecautions: `${website}/eu/flight-preparation/at-the-airport/protective-measures.jsp`,
    partnerAirlines: `${partners}/skarvo-flights-operated-by-partner-airlines.jsp`,
    newPlaneA330: `${partners}/our-fleet/airbus-a330neo.jsp`,
    hazardousGoods: `${baggage}/hazardous-goods.jsp`,
  };
};
