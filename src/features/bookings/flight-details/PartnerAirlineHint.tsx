/*
 * Shows a banner about partner airlines and a button that opens the modal explaining them. It does
 * not check the carrier itself: FlightDetailsScreen draws it only when iatachiCompliant turns the
 * segment's carrier down. The last spacer belongs to the hint, so no gap stays above the ticket
 * without it.
 */
import { useTranslation } from "react-i18next";
import { ModalScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { Banner } from "@/ui/components/Banner";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Spacer } from "@/ui/components/Spacer";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";

/** For flights of other airlines, with the way to what that means. */
export const PartnerAirlineHint = () => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();

  return (
    <>
      <Banner description={t("general:partner_airline_msg1")} />
      <Spacer />
      <ButtonWithClickLogging
        name={ButtonName.PARTNER_AIRLINE_INFO}
        label={t("general:msg_moreinfo")}
        identityTag="general:msg_moreinfo"
        onPress={() => navigate(ModalScreen.PartnerAirline)}
      />
      <Spacer />
    </>
  );
};
