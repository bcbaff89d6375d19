import americanStates from "./americanStates.json";
import carriers from "./carriers.json";
import countries from "./countries.json";
import insurance from "./insurance.json";
import ssr from "./ssr.json";
import airportCities from "./translationBundle/airportCities.json";
import airports from "./translationBundle/airports.json";
import compartments from "./translationBundle/compartments.json";
import countryNames from "./translationBundle/countries.json";
import flightProductDetails from "./translationBundle/flightProductDetails.json";
import tariffs from "./translationBundle/tariffs.json";

/** The names of codes: large tables that only some screens read. */
export const referenceTexts = {
  americanStates,
  carriers,
  countries,
  insurance,
  ssr,
  translationBundle: {
    airportCities,
    airports,
    compartments,
    countries: countryNames,
    flightProductDetails,
    tariffs,
  },
};
