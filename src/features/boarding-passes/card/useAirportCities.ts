import { useTranslation } from "react-i18next";
import { getAirportCity } from "@/i18n/airportNames";

/** Names an airport's city, or repeats the airport's code where no name is known. */
export const useAirportCities = () => {
  const { t } = useTranslation();
  return (code: string) => getAirportCity(t, code);
};
