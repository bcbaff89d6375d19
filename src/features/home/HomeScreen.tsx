/*
 * Fills the Home tab with the panel of the flight that `useFlightOnHome` finds, or with the card
 * for finding a booking when there is none. Pulling down dispatches a refresh of the data. Beside
 * that, a message from the configuration waits in state until it has a text and Home is in front,
 * and then opens in a modal.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useRefreshing } from "@/common/hooks/useRefreshing";
import { ConfigValues } from "@/config/ConfigValues";
import { configurationSettled } from "@/config/configurationSettled";
import { getConfigValue } from "@/config/getConfigValue";
import { useHandleAddPassResult } from "@/features/boarding-passes/shared";
import { refreshData } from "@/features/bookings";
import { awaitText } from "@/i18n/awaitText";
import { i18n } from "@/i18n/i18n";
import { ModalScreen, TabScreen } from "@/navigation/routeNames";
import { isIOS } from "@/services/platform/platform";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { PullToRefresh } from "@/ui/components/PullToRefresh";
import { tID } from "@/ui/design-system/testIdentifiers";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { getScrollableTabScreenOptions } from "@/ui/navigation/getScrollableTabScreenOptions";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { FindABookingCard } from "./FindABookingCard";
import { UpcomingFlightPanel } from "./UpcomingFlightPanel";
import { useFlightOnHome } from "./useFlightOnHome";

/**
 * `flexGrow` stretches short content to the height of the screen, without which centring would
 * have no room; longer content still scrolls.
 */
const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    screen: { backgroundColor: background.primary },
    content: {
      flexGrow: 1,
      justifyContent: isIOS ? "flex-start" : "center",
      padding: spacing.gapXxl,
    },
  });

/** Shows once what the operator wants every passenger to know, but not over another screen in use. */
const useInformationMessage = () => {
  const { navigate } = useAppNavigation();
  // Undefined both before the configuration has arrived and after the message has been shown.
  const [message, setMessage] = useState<string>();
  // A link closes whatever is open above the tabs, then shows its trip.
  const isFollowingLink = useAppSelector(({ ui }) => ui.loadingPopUp.visible);

  useEffect(() => {
    void configurationSettled.promise.then(async () => {
      const configured = getConfigValue(ConfigValues.INFORMATION_MESSAGE);
      // The state is set after this wait, since setting it is what can open the modal, and the
      // text is translated at that moment.
      await awaitText(configured);
      setMessage(configured);
    });
  }, []);

  // Runs on focus and again when a dependency changes while Home is focused. A message that
  // arrives with Home in front opens at once; one that arrives behind another screen waits for the
  // return, and one held back by a link follows when the pop-up has gone.
  useFocusEffect(
    useCallback(() => {
      if (!message || isFollowingLink) return;
      // Cleared before navigating. Closing the modal focuses Home again, and a message still in
      // state would open a second time.
      setMessage(undefined);
      // With `defaultValue`, a configured value that is no translation key is shown as it stands.
      navigate(ModalScreen.GeneralMessage, {
        message: {
          title: i18n.t("general:notification"),
          messages: [i18n.t(message, { defaultValue: message })],
        },
      });
    }, [message, isFollowingLink, navigate]),
  );
};

/** The Home tab: the passenger's next journey. */
export const HomeScreen = () => {
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const flight = useFlightOnHome();
  // Without bookings, pulling down is switched off.
  const hasBookings = useAppSelector(({ bookings }) => bookings.data.length > 0);
  const { isRefreshing, refresh } = useRefreshing(() => dispatch(refreshData()), false);
  useInformationMessage();
  useHandleAddPassResult();

  return (
    <ScrollView
      {...getScrollableTabScreenOptions(useAppNavigation())}
      refreshControl={
        <PullToRefresh enabled={hasBookings} refreshing={isRefreshing} onRefresh={refresh} />
      }
      style={styles.screen}
      contentContainerStyle={styles.content}
      testID={tID(TabScreen.HOME)}
    >
      {flight ? <UpcomingFlightPanel {...flight} /> : <FindABookingCard />}
    </ScrollView>
  );
};
