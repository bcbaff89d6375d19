/*
 * Builds the sections of the More tab as a list of { data } objects, the shape that SectionList
 * takes. Every row carries its own handler, which navigates within the app, opens an outside page
 * or brings up a sheet, dialog or consent layer. The rows are memoised on texts, theme, links and
 * callbacks; what may change in between, such as a remote switch, is read inside the handler at
 * the time of the press.
 */
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { isEnvStaging } from "@/config/environments";
import { Feature, getRemoteFeatureToggle } from "@/config/featureSwitches";
import { flightSearchSlice } from "@/features/flight-search";
import { i18n } from "@/i18n/i18n";
import { isVersion13OrAbove } from "@/i18n/preferredLanguage";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { showSecondLayer } from "@/services/platform/consent";
import { showDialog } from "@/services/platform/dialog";
import { useAppDispatch } from "@/state/hooks";
import { getBannerSettings } from "@/ui/components/consent";
import type { AnyIconName } from "@/ui/components/Icon";
import { openSettingsAlert, SettingsType } from "@/ui/components/notices";
import { useTheme } from "@/ui/design-system/theme";
import type { PlainRouteName } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { openOutsidePage } from "../links/openOutsidePage";
import { useLinks } from "../links/useLinks";

interface MenuRow {
  /** Doubles as the row's test identifier. */
  key: string;
  title: string;
  icon: AnyIconName;
  endIcon?: AnyIconName;
  onPress: () => void;
}

/**
 * The switch is looked up per press, so a changed value takes effect without new rows. When it is
 * off the address is not used at all.
 */
const reportBaggage = (address: string): void => {
  if (getRemoteFeatureToggle(Feature.REPORT_BAGGAGE)) {
    openOutsidePage(address);
    return;
  }
  showDialog({
    title: i18n.t("general:alert"),
    message: i18n.t("general:unhandled_navigate_baggage-report"),
  });
};

/** The rows of the More tab, by subject. */
export const useMenuSections = (openCurrencies: () => void) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const links = useLinks();

  return useMemo(() => {
    // Gives the usual row: its title is the route's own, and a press navigates there. Rows that
    // differ spread the result and then override a field, so the override has to stand after the
    // spread.
    const createRouteRow = (
      key: string,
      icon: MenuRow["icon"],
      route: PlainRouteName,
    ): MenuRow => ({
      key,
      icon,
      title: t(`routes:${route}`),
      onPress: () => navigate(route),
    });

    // The boarding passes replace only the title, the flight search only the handler.
    const services: MenuRow[] = [
      {
        ...createRouteRow("more_screen_boarding_passes", "Booking", ModalScreen.BoardingPasses),
        title: t("general:title_boarding_passes"),
      },
      {
        ...createRouteRow("more_screen_flight_search", "Flights", ModalScreen.FlightSearchAndBook),
        onPress: () => {
          // What an interrupted search has left would narrow the choice of airports.
          dispatch(flightSearchSlice.actions.resetSelectedAirportsAndFlightData());
          // Names the nested screen, so that the search opens at the choice of the origin.
          navigate(ModalScreen.FlightSearchAndBook, {
            screen: StackScreen.FlightSearchOrigin,
            params: {},
          });
        },
      },
      createRouteRow("more_screen_flight_history", "Flex", StackScreen.FlightHistory),
      {
        key: "more_screen_skarvo_holidays",
        title: t("general:skarvo_holidays"),
        icon: "Sunrise",
        endIcon: "ExternalLink",
        onPress: () => openOutsidePage(links.holiday),
      },
    ];
    const help: MenuRow[] = [
      createRouteRow("more_screen_oci", "OnlineCheckin", StackScreen.TravelInformation),
      createRouteRow("more_screen_contact", "Phone", StackScreen.ContactUs),
      createRouteRow("more_screen_faq", "Info", StackScreen.FAQ),
      {
        key: "more_screen_baggage_report",
        title: t("general:baggage_report"),
        icon: "BaggageAllowance",
        endIcon: "ExternalLink",
        onPress: () => reportBaggage(links.baggageReport),
      },
    ];
    // Only the language and currency rows end in a choice made by the user; the language row
    // decides per press between the system's settings and the app's own list, and both cases share
    // the title of the app's screen.
    const settings: MenuRow[] = [
      {
        ...createRouteRow("more_screen_language", "Globe", StackScreen.CountrySelect),
        onPress: () =>
          isVersion13OrAbove()
            ? openSettingsAlert(SettingsType.Language)
            : navigate(StackScreen.CountrySelect),
      },
      {
        key: "more_screen_currency",
        title: t("general:currency"),
        icon: "CEuro",
        onPress: openCurrencies,
      },
      {
        key: "more_screen_consent",
        title: t("general:consent"),
        icon: "YourSafety",
        // The theme is handed over here, which is why it is among the memo's dependencies. The
        // promise is dropped on purpose, as a press handler has nothing to wait for.
        onPress: () => void showSecondLayer(getBannerSettings(theme)),
      },
    ];
    const legal = [createRouteRow("more_screen_legal", "Notes", StackScreen.Legal)];
    // Outside staging the section remains but has no rows, so the result has five sections in
    // either case.
    const developer = isEnvStaging()
      ? [createRouteRow("more_screen_developer", "Cog", StackScreen.Developer)]
      : [];

    // The order here is the order on the screen. Each list becomes a section of its own, and its
    // length is the total that a row announces: the four help rows count from "1 of 4" to "4 of
    // 4".
    return [services, help, settings, legal, developer].map((data) => ({ data }));
  }, [t, theme, navigate, dispatch, links, openCurrencies]);
};
