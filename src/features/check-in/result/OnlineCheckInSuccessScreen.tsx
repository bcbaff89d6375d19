/*
 * Shows the outcome of a check-in, which a hook carries out and turns into texts and flags. On
 * mounting, the screen marks the check-in as finished and cuts the earlier steps out of the stack.
 * After that it draws one of four states: a technical error with a retry, a business error, a
 * spinner or the result with its buttons. From the result the user leaves with "done" or goes on
 * to the boarding passes, which are loaded first if they are missing.
 */
import { CommonActions } from "@react-navigation/native";
import { useEffect, useLayoutEffect } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { ModalScreen, type StackScreen } from "@/navigation/routeNames";
import { AnalyticsScreen } from "@/services/platform/analytics";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { useAccessibilityFocus } from "@/ui/components/accessibility";
import { LoadingIndicator } from "@/ui/components/LoadingIndicator";
import { showToastOrAlert } from "@/ui/components/notices";
import OnlineCheckInFailed from "@/ui/illustrations/OnlineCheckInFailed";
import OnlineCheckInNeutral from "@/ui/illustrations/OnlineCheckInNeutral";
import OnlineCheckInSuccess from "@/ui/illustrations/OnlineCheckInSuccess";
import { RouteAwareIdentityProvider } from "@/ui/navigation/RouteAwareIdentityProvider";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { useStickyBottomAppNavigation } from "@/ui/navigation/stickyBottom";
import { OnlineCheckInError } from "../flow/OnlineCheckInError";
import { retrieveMissingBoardingPasses } from "../passengers/retrieveBoardingPassAfterCheckin";
import { OnlineCheckInModalContainer } from "../step-frame/OnlineCheckInModalContainer";
import { AlertInfoModal } from "./AlertInfoModal";
import { AlertInfoModalDefaultStickyBottom } from "./AlertInfoModalDefaultStickyBottom";
import type { NormalizedCheckinResponse } from "./normalizeCheckinResponse";
import { useCheckinUI } from "./useCheckinUI";

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });

/**
 * Failure is looked at first, so a result with both flags set gets the picture for failed.
 */
const drawPicture = ({ hasFailed, isIncomplete }: NormalizedCheckinResponse) => {
  if (hasFailed) return <OnlineCheckInFailed />;
  return isIncomplete ? <OnlineCheckInNeutral /> : <OnlineCheckInSuccess />;
};

/** Where the check-in happens. No way leads back from here to its steps. */
export const OnlineCheckInSuccessScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.OnlineCheckInSuccessScreen>;
}) => {
  const { t } = useTranslation("oci");
  const dispatch = useAppDispatch();
  const navigation = useStickyBottomAppNavigation();
  // Comes from the store and not from the press, so the button is also busy when another part of
  // the app is loading the passes.
  const areBoardingPassesLoading = useAppSelector(
    ({ boardingpasses }) => boardingpasses.isBoardingPassesLoading,
  );
  const isScreenReaderEnabled = useAppSelector(({ system }) => system.isScreenReaderEnabled);
  const { accessibilityRef, setAccessibilityFocus } = useAccessibilityFocus();
  const {
    errorCode,
    isManuallyRefetching,
    retry,
    businessErrorContent,
    normalizedData,
    bookingRef,
  } = useCheckinUI(route.params);

  // A layout effect, so that the header is gone before the first paint.
  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: false });
    dispatch(uiSlice.actions.setFinishedOnlineCheckin(true));
    // The function form works on the state at the time of the dispatch. With the routes [a, b,
    // result] and index 2 only [result] stays, and index 0 points to it again. Without the reset,
    // going back would lead into steps that are already done.
    navigation.dispatch((state) => {
      const routes = state.routes.slice(state.index);
      return CommonActions.reset({ ...state, index: 0, routes });
    });
  }, [navigation, dispatch]);

  const isResultShown = !errorCode && normalizedData !== undefined;
  // The title that takes the focus isn't mounted while the spinner stands, so the focus has to
  // wait for the data. It is also set when the screen reader is switched on later.
  useEffect(() => {
    if (isResultShown && isScreenReaderEnabled) void setAccessibilityFocus();
  }, [isResultShown, isScreenReaderEnabled, setAccessibilityFocus]);

  // The order of these exits matters: a technical error hides any data, a business error comes
  // next, and no data without either means that the check-in is still under way. Hooks have to
  // stay above this point, as they must run on every render.
  if (errorCode) {
    // A rejected retry ends in a notice here; without the catch it would be an unhandled rejection
    // and the user would see no reaction.
    const tryAgain = () =>
      retry().catch(() =>
        showToastOrAlert({ title: " ", message: t("checkin_error.description") }),
      );
    return (
      <SomethingWentWrong
        errorCode={errorCode}
        errorMessageKey="error_oci_checkin"
        onTryAgain={tryAgain}
        isTryingAgain={isManuallyRefetching}
      />
    );
  }
  if (businessErrorContent) return <OnlineCheckInError {...businessErrorContent} />;
  if (!normalizedData) return <LoadingIndicator />;

  const { title, subtitle, hintMessages, hintMessagesWithClipboardText, hasBoardingPass } =
    normalizedData;

  // Without a booking reference there is nothing to load, so the passes open at once. Otherwise
  // they open only when the load reports success.
  const showBoardingPasses = async () => {
    const isLoaded = !bookingRef || (await dispatch(retrieveMissingBoardingPasses(bookingRef)));
    // The load may take a while. If the user has left by then, neither the passes nor a notice may
    // appear over another screen.
    if (!navigation.isFocused()) return;
    if (isLoaded) navigation.navigate(ModalScreen.BoardingPasses, { bookingRef });
    else showToastOrAlert({ title: " ", message: t("general:try_again_later") });
  };

  // Without a pass the upper button gets no action and so isn't drawn, and "done" takes over the
  // primary look.
  return (
    <RouteAwareIdentityProvider identityTag={AnalyticsScreen.OCISuccess}>
      <OnlineCheckInModalContainer contentContainerStyle={styles.fill}>
        <AlertInfoModal
          top={drawPicture(normalizedData)}
          title={title}
          subtitle={subtitle}
          titleRef={accessibilityRef}
          hintMessages={hintMessages}
          hintMessagesWithClipboardText={hintMessagesWithClipboardText}
          stickyBottom={
            <AlertInfoModalDefaultStickyBottom
              helperButtonLabel={t("success.boarding_pass_button")}
              helperButtonType="primary"
              helperButtonOnPress={hasBoardingPass ? showBoardingPasses : undefined}
              isHelperButtonLoading={areBoardingPassesLoading}
              type={hasBoardingPass ? "secondary" : "primary"}
              onPress={navigation.goBack}
            />
          }
        />
      </OnlineCheckInModalContainer>
    </RouteAwareIdentityProvider>
  );
};
