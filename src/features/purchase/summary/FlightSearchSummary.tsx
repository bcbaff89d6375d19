/*
 * Shows the chosen flights with their prices and leads on to the purchase. Mounting it has
 * useNewCart make a cart, and the id that comes back brings up the bottom bar and is handed to the
 * hooks that reread the cart or give it up. The prices take another way: they are read from the
 * store, so a cart that is reread there changes them here without further work. The booking toggle
 * decides both where the button leads and whether the stored cart outlives this screen.
 */
import { useEffect, useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";
import { FEATURE, useFeatureToggle } from "@/config/featureToggles";
import { flightSearchSlice } from "@/features/flight-search";
import {
  FlightSearchHeader,
  selectFlightSearchSelectedData,
  selectSummaryData,
  useLogTap,
} from "@/features/flight-search/shared";
import { getPricePlaceholder } from "@/i18n/money/formatPrice";
import { useFormatPrice } from "@/i18n/money/useFormatPrice";
import { StackScreen } from "@/navigation/routeNames";
import {
  AnalyticsParam,
  AnalyticsScreen,
  commonFlightSearchAnalyticsScreenData,
} from "@/services/platform/analytics";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { Separator } from "@/ui/components/Separator";
import { useSetAnalyticsScreen } from "@/ui/components/tracking";
import { type StyleContext, useThemeAwareObject } from "@/ui/design-system/theme";
import { ErrorViewSize, SomethingWentWrong } from "@/ui/navigation/SomethingWentWrong";
import { StickyBottomAwareScrollView } from "@/ui/navigation/StickyBottomAwareScrollView";
import { useStickyBottom, useStickyBottomNavigation } from "@/ui/navigation/stickyBottom";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { ConflictBanner } from "./ConflictBanner";
import { FlightSearchSummaryDetails } from "./FlightSearchSummaryDetails";
import { SummaryBottom } from "./SummaryBottom";
import { useGiveUpCart } from "./useGiveUpCart";
import { useNewCart } from "./useNewCart";
import { useOpenBookingPages } from "./useOpenBookingPages";
import { useRereadCart } from "./useRereadCart";

/**
 * The negative margin of the failure cancels the padding of the content around it, so both have to
 * use the same spacing.
 */
const createStyles = ({ colors: { background }, spacing }: StyleContext) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: background.primary },
    content: { gap: spacing.gapL, padding: spacing.gapL },
    // A banner keeps its own distance to the sides of the screen.
    failure: { marginHorizontal: -spacing.gapL },
  });

/** The prices of the stored cart as texts, each absent until it is known. */
const useSummaryPrices = () => {
  // Read from the store and not from the answer that made the cart, so a later price from
  // useRereadCart shows as well.
  const { outbound, inbound, totalAmount, currencyId } = useAppSelector(selectSummaryData);
  const formatPrice = useFormatPrice();

  // An undefined or empty amount gives undefined, which the cards take as still loading. The
  // amount is a text, so "0" counts as known and is formatted.
  const format = (amount?: string, currency?: string) =>
    amount ? formatPrice(amount, currency) : undefined;
  return {
    outbound: format(outbound?.price, outbound?.currency),
    inbound: format(inbound?.price, inbound?.currency),
    total: format(totalAmount, currencyId),
  };
};

/** Gives the function that leads on to the purchase inside the app. */
const useOpenPassengerDetails = (cartId: string) => {
  const navigation = useAppNavigation();
  const logTap = useLogTap();

  // Returns nothing to wait for, unlike its counterpart for the booking pages, so the button's
  // loading state ends at once.
  return () => {
    logTap("confirm_button", { [AnalyticsParam.CartId]: cartId });
    navigation.navigate(StackScreen.FlightBookPassengerDetails);
  };
};

/** The chosen flights with what they cost: the end of the search and the start of the purchase. */
export const FlightSearchSummary = () => {
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const navigation = useStickyBottomNavigation();
  const [isNativeBooking] = useFeatureToggle(FEATURE.book);
  const { outboundVacancy, inboundVacancy, journeyType } = useAppSelector(
    selectFlightSearchSelectedData,
  );
  const { outbound, inbound, pax } = useAppSelector(selectSummaryData);
  const prices = useSummaryPrices();
  // The id is undefined until the cart is made; the hooks below accept that and run on every
  // render all the same.
  const { cartId, errorCode, conflict, isRetrying, retry } = useNewCart();
  useRereadCart(cartId);
  useGiveUpCart(cartId);
  // This hook and the next want a string even before there is a cart. The button that calls their
  // functions appears only with an id, so a press carries the real one.
  const openBookingPages = useOpenBookingPages(cartId ?? "");
  const openPassengerDetails = useOpenPassengerDetails(cartId ?? "");
  useSetAnalyticsScreen(AnalyticsScreen.Summary, commonFlightSearchAnalyticsScreenData);

  // useGiveUpCart keeps the cart of a finished booking. A flag left over from an earlier purchase
  // would make it keep this one too, so it is cleared on entry. The cleanup also runs when the
  // toggle changes, and then still sees the toggle's former value.
  useEffect(() => {
    dispatch(uiSlice.actions.setFinishedBooking(false));
    return () => {
      // The native steps read the stored cart.
      if (!isNativeBooking) dispatch(flightSearchSlice.actions.resetCart());
      // The bank account is dropped on both ways of booking, whereas the cart stays for the native
      // one.
      dispatch(flightSearchSlice.actions.resetBankAccount());
    };
  }, [dispatch, isNativeBooking]);

  // A layout effect, so the header loses its shadow before the screen is first painted.
  useLayoutEffect(() => {
    navigation.setOptions({ headerShadowVisible: false });
  }, [navigation]);

  const goOn = isNativeBooking ? openPassengerDetails : openBookingPages;
  // Without an id there is no bar and so no way on. The total can still be missing when the bar
  // appears, which SummaryBottom allows for. The call stands above the early return below because
  // hooks have to run on every render.
  useStickyBottom(cartId && <SummaryBottom total={prices.total} onContinue={goOn} />);

  // On a one-way journey an inbound flight that is still in the store is ignored. Any other
  // journey needs both flights: with only the outbound one chosen, the screen stays blank.
  const isOneWay = journeyType === "ONE_WAY";
  const inboundFlight = isOneWay ? undefined : inboundVacancy;
  if (!outboundVacancy || !(inboundFlight || isOneWay)) return <View style={styles.screen} />;

  // Without an error this is undefined and a missing price shows as a skeleton. With an error no
  // price is on its way, so a text takes the skeleton's place. A price that is known wins over
  // both.
  const missingPrice = errorCode && getPricePlaceholder();
  // A failure is shown above the flights and doesn't replace them. A conflict gets its own banner
  // without the retry, since the same fares would be refused again.
  return (
    <View style={styles.screen}>
      <FlightSearchHeader
        data={{
          origin: outboundVacancy.originId,
          destination: inboundFlight?.originId,
          outboundTimestamp: outboundVacancy.departure,
          inboundTimestamp: inboundFlight?.departure,
          pax,
        }}
      />
      <Separator />
      <StickyBottomAwareScrollView contentContainerStyle={styles.content}>
        {errorCode && (
          <View style={styles.failure}>
            {conflict ? (
              <ConflictBanner {...conflict} />
            ) : (
              <SomethingWentWrong
                size={ErrorViewSize.Small}
                errorMessageKey="error_cart"
                errorCode={errorCode}
                onTryAgain={retry}
                isTryingAgain={isRetrying}
              />
            )}
          </View>
        )}
        <FlightSearchSummaryDetails
          flightVacancy={outboundVacancy}
          priceWithCurrency={prices.outbound ?? missingPrice}
          compartmentId={outbound?.compartmentId}
          tariffId={outbound?.tariffId}
          pax={pax}
        />
        {inboundFlight && (
          <FlightSearchSummaryDetails
            inbound
            flightVacancy={inboundFlight}
            priceWithCurrency={prices.inbound ?? missingPrice}
            compartmentId={inbound?.compartmentId}
            tariffId={inbound?.tariffId}
            pax={pax}
          />
        )}
      </StickyBottomAwareScrollView>
    </View>
  );
};
