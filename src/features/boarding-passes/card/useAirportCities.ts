import { useTranslation } from "react-i18next";

/** Names an airport's city, or repeats the airport's code where no name is known. */
export const useAirportCities = () => {
  const { t } = useTranslation();
  return (code: string) => t(`translationBundle:airportCities:${code}`, { defaultValue: code });
};
