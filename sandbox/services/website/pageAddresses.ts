import type { TextLanguage } from "../../texts";

/** Where each page lies below the website's address. Some are only there in English. */
export const pageAddresses: Record<string, Partial<Record<TextLanguage, string>>> = {
  home: { de: "/de", en: "/eu" },
  privacy: {
    de: "/de/hilfe-kontakt/datenschutzerklaerung.jsp",
    en: "/eu/help-contact/data-protection.jsp",
  },
  terms: { de: "/de/hilfe-kontakt/agb.jsp", en: "/us/help-contact/usa-gtbc.jsp" },
  appr: { en: "/us/info-service/canada-key-terms-conditions-of-carriage.jsp" },
  imprint: { de: "/de/hilfe-kontakt/impressum.jsp", en: "/eu/help-contact/imprint.jsp" },
  fees: { en: "/us/info-service/optional-service-fee.jsp" },
  apiForm: {
    de: "/de/flug-vorbereiten/reiseinformationen/api-datenformular.jsp",
    en: "/us/flight-preparation/travel-advice/api-form.jsp",
  },
  customerService: { en: "/us/info-service/customer-service-plan.jsp" },
  tarmac: {
    de: "/de/hilfe-kontakt/fluggastrechte.jsp",
    en: "/us/info-service/tarmac-delay-plan.jsp",
  },
  baggage: {
    de: "/de/flug-vorbereiten/gepaeck-tiere/gepaeck.jsp",
    en: "/eu/flight-preparation/baggage-and-animals/baggage.jsp",
  },
  hazardousGoods: {
    de: "/de/flug-vorbereiten/gepaeck-tiere/gefaehrliche-gueter.jsp",
    en: "/eu/flight-preparation/baggage-and-animals/hazardous-goods.jsp",
  },
  faq: { de: "/de/hilfe-kontakt/hilfe.jsp", en: "/eu/help-contact/faq.jsp" },
  travelUpdates: {
    de: "/de/flug-vorbereiten/reiseinformationen/aktuelle-meldungen.jsp",
    en: "/eu/flight-preparation/travel-advice/latest-travel-updates.jsp",
  },
  entryRegulations: {
    de: "/de/flug-vorbereiten/reiseinformationen/einreisebestimmungen-weltweit.jsp",
    en: "/eu/prepare-your-flight/travel-advice/entry-regulations.jsp",
  },
  safetyMeasures: {
    de: "/de/flug-vorbereiten/am-flughafen/schutzmassnahmen.jsp",
    en: "/eu/flight-preparation/at-the-airport/protective-measures.jsp",
  },
  partnerAirlines: {
    de: "/de/fliegen-geniessen/skarvo-partner/fluege-mit-skarvo-partner-airlines.jsp",
    en: "/eu/fly-enjoy/skarvo-partner/skarvo-flights-operated-by-partner-airlines.jsp",
  },
  a330: {
    de: "/de/fliegen-geniessen/skarvo-partner/unsere-flotte/airbus-a330neo.jsp",
    en: "/eu/fly-enjoy/skarvo-partner/our-fleet/airbus-a330neo.jsp",
  },
  eJournal: { de: "/de/e-journal", en: "/eu/e-journal" },
  greenFare: { de: "/de/green-fare", en: "/eu/green-fare" },
  groupBooking: { de: "/de/group-booking", en: "/eu/group-booking" },
};
