import { useTranslation } from "react-i18next";
import { openLink } from "@/ui/components/outsideLinks";
import { getGroupBookingAddress } from "./getGroupBookingAddress";
import { PassengerBanner } from "./PassengerBanner";

/** Leads those who want to travel with even more people to the airline's website. */
export const GroupBanner = () => {
  const { t, i18n } = useTranslation();

  return (
    <PassengerBanner
      alert="group"
      description={t("general:passenger_group_booking_description")}
      readMoreButtonProps={{
        label: t("general:passenger_group_booking_cta"),
        onPress: () => openLink({ url: getGroupBookingAddress(i18n.language) }),
      }}
    />
  );
};
