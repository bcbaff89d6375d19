import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { toAcceptedLanguage } from "@/i18n/languages";
import { LanguageCodeMappedToMarket, LanguageMappedToCurrency } from "@/i18n/markets";
import { openLink } from "@/ui/components/outsideLinks";
import { PassengerBanner } from "./PassengerBanner";

/** Where more travellers than a search takes can book; nothing without a usable address. */
export const getGroupBookingAddress = (languageTag: string): URL | undefined => {
  const language = toAcceptedLanguage(languageTag);
  const address = getConfigValue(ConfigValues.LINK_GROUP_BOOKING).replace(
    "<market>",
    LanguageCodeMappedToMarket[language],
  );
  try {
    const url = new URL(address);
    url.searchParams.set("currency", LanguageMappedToCurrency[language]);
    return url;
  } catch {
    return undefined;
  }
};

/** Leads those who want to travel with even more people to the airline's website. */
export const GroupBanner = () => {
  const { t, i18n } = useTranslation();
  const [url] = useState(() => getGroupBookingAddress(i18n.language));

  return (
    <PassengerBanner
      alert="group"
      description={t("general:passenger_group_booking_description")}
      readMoreButtonProps={
        url && {
          label: t("general:passenger_group_booking_cta"),
          onPress: () => openLink({ url }),
        }
      }
    />
  );
};
