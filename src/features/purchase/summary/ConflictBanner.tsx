/*
 * Turns a conflict into a warning banner whose texts and target depend on soldOutLeg; without one
 * there is no title, and the description is the general one.
 */
import { useTranslation } from "react-i18next";
import { StackScreen } from "@/navigation/routeNames";
import { Banner } from "@/ui/components/Banner";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import type { Conflict } from "./findConflict";

const legs = {
  outbound: { title: "general:outbound_flight", flights: StackScreen.FlightSearchResultOutbound },
  inbound: { title: "general:inbound_flight", flights: StackScreen.FlightSearchResultInbound },
} as const;

/** Tells that the chosen flights can't be bought as they are, and leads back to where others are chosen. */
export const ConflictBanner = ({ soldOutLeg }: Conflict) => {
  const { t } = useTranslation();
  const { popTo } = useAppNavigation();

  return (
    <Banner
      status="warning"
      title={soldOutLeg && t(legs[soldOutLeg].title)}
      description={t(
        soldOutLeg ? "general:booking_conflict_flight_unavailable" : "general:booking_conflict",
      )}
      readMoreButtonProps={{
        label: t("general:booking_conflict_change"),
        // Without a sold-out leg the way leads to the outbound flights. popTo goes back to that
        // screen and drops those above it, instead of opening it a second time.
        onPress: () => popTo(legs[soldOutLeg ?? "outbound"].flights),
      }}
    />
  );
};
