/*
 * Builds the address of every page for readers of German from the configured website host, and
 * takes the pages outside the website from getOutsideLinks. The configuration is read anew on each
 * call, so a caller that keeps the result has to call again when the configuration changes.
 */
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { getOutsideLinks } from "./getOutsideLinks";
import type { Links } from "./Link";

/** The German pages; some exist only in English. */
export const getLinksSkarvoDe = (): Links => {
  const website = getConfigValue(ConfigValues.WEBSITE_HOST);
  // Serves two keys, terms and feesAndCharges, which share one page in German.
  const terms = `${website}/de/hilfe-kontakt/agb.jsp`;
  // Also the target of contactUs.
  const faq = `${website}/de/hilfe-kontakt/hilfe.jsp`;
  // A folder and not a page: usSecure, travelUpdates and entryRegulations each add their file
  // name.
  const travelInformation = `${website}/de/flug-vorbereiten/reiseinformationen`;
  const baggage = `${website}/de/flug-vorbereiten/gepaeck-tiere`;
  const partners = `${website}/de/fliegen-geniessen/skarvo-partner`;

  // The return type requires an address for every key of Link, so a new key fails to compile until
  // it has one here or in getOutsideLinks. The spread comes first, so a key repeated below it
  // would win.
  return {
    ...getOutsideLinks("de-de", "/"),
    privacy: `${website}/de/hilfe-kontakt/datenschutzerklaerung.jsp`,
    terms,
    appr: `${website}/us/info-service/canada-key-terms-conditions-of-carriage.jsp`,
    mobApp: `${website}/de/hilfe-kontakt/impressum.jsp`,
    feesAndCharges: terms,
    usFeesAndCharges: `${website}/us/info-service/optional-service-fee.jsp`,
    usSecure: `${travelInformation}/api-datenformular.jsp`,
    usCustomerCommitment: `${website}/us/info-service/customer-service-plan.jsp`,
    usTarmac: `${website}/de/hilfe-kontakt/fluggastrechte.jsp`,
    searchAndBook: website + getConfigValue(ConfigValues.RELATIVE_LINK_SEARCH_AND_BOOK),
    baggage: `${baggage}/gepaeck.jsp`,
    contactUs: faq,
    faq,
    travelUpdates: `${travelInformation}/aktuelle-meldungen.jsp`,
    entryRegulations: `${travelInformation}/einreisebestimmungen-weltweit.jsp`,
    safetyPrecautions: `${website}/de/flug-vorbereiten/am-flughafen/schutzmassnahmen.jsp`,
    partnerAirlines: `${partners}/fluege-mit-skarvo-partner-airlines.jsp`,
    newPlaneA330: `${partners}/unsere-flotte/airbus-a330neo.jsp`,
    hazardousGoods: `${baggage}/gefaehrliche-gueter.jsp`,
  };
};
