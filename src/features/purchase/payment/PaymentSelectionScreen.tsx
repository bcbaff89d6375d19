/*
 * Shows the price and the ways to pay, and leads on to the booking overview once one is chosen.
 * The cart and its payment options come from useCart, while usePaymentChoice holds the checkout
 * that a choice opens. Opening a row only expands it; its button or Continue makes the choice.
 * Both paths wait for the result and navigate only if it succeeded and the screen is still in
 * front. Going back gives the checkout up.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useStickyBottom, useStickyBottomNavigation } from "@/ui/navigation/stickyBottom";
import { useCart } from "../cart/useCart";
import { FlightBookBottom } from "../step-frame/FlightBookBottom";
import { FlightBookStep } from "../step-frame/FlightBookStep";
import { LoadFailure } from "../step-frame/LoadFailure";
import { useAfterGoingBack } from "../useAfterGoingBack";
import { PaymentMethodSelectionCard } from "./methods/PaymentMethodSelectionCard";
import { PaymentMethodType } from "./PaymentMethodType";
import { PriceOverviewCard } from "./price/PriceOverviewCard";
import { usePaymentChoice } from "./usePaymentChoice";

const SCREEN_ID = "payment_method_screen";

/** The step that shows the price and asks how it will be paid. Nothing is charged here. */
export const PaymentSelectionScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.FlightBookPaymentSelection>;
}) => {
  const { cartId = "" } = route.params ?? {};
  const { t } = useTranslation();
  const navigation = useStickyBottomNavigation();
  const { cartQuery, paymentOptionQuery, priceBreakdown } = useCart({
    cartId,
    withPaymentOptions: true,
  });
  // Gets the cart's refetch so that the cart can be read again, as after a choice refused because
  // the cart had changed.
  const payment = usePaymentChoice(cartId, cartQuery.refetch);
  const { checkout, choose, waitForChoice, giveUp } = payment;
  // The row that is open, which needn't be the method that is chosen.
  const [expandedMethod, setExpandedMethod] = useState<PaymentMethodType>();
  const [isGoingOn, setIsGoingOn] = useState(false);
  // The bank transfer asks for no further details, so its open row is enough for Continue.
  const isBankTransfer = expandedMethod === PaymentMethodType.BankTransfer;

  const openDetails = async (type: PaymentMethodType) => {
    // A method already chosen is not chosen again, so editing the bank details opens no second
    // checkout. While another choice is pending the current checkout is about to be replaced and
    // doesn't count.
    const isChosen = checkout?.paymentMethod.paymentMethodType === type && !payment.pendingType;
    if (!isChosen && !(await choose(type))) return;
    // The choice takes time, and the passenger may have left meanwhile; without this check the
    // form would open over another screen.
    if (type === PaymentMethodType.Sepa && navigation.isFocused()) {
      navigation.navigate(ModalScreen.AddSEPADetailsModal);
    }
  };

  // With the bank transfer's row open, this makes the choice itself. Otherwise it waits for a
  // choice still under way, so that Continue pressed early goes on with the final result.
  const goOn = async () => {
    setIsGoingOn(true);
    const isChosen = await (isBankTransfer
      ? choose(PaymentMethodType.BankTransfer)
      : waitForChoice());
    // Reset whatever the result, so that the button can be used again after a failure or on coming
    // back.
    setIsGoingOn(false);
    if (isChosen && navigation.isFocused()) {
      navigation.navigate(StackScreen.FlightBookBookingOverview);
    }
  };

  useAfterGoingBack(() => void giveUp());

  useStickyBottom(
    <FlightBookBottom
      buttonProps={[
        {
          label: t("general:continue"),
          disabled: !(payment.isChosen || isBankTransfer),
          isLoading: isGoingOn,
          onPress: goOn,
        },
      ]}
    />,
  );

  // Once there is a checkout, its total and currency replace the cart's, since it can include a
  // fee for the way to pay. When it is gone, the cart's amounts show again.
  const cart = cartQuery.data;
  return (
    <FlightBookStep
      headline={t("translationBundle:paymentSelection:headline")}
      subline={t("translationBundle:paymentSelection:subline")}
      testID={SCREEN_ID}
      headlineTestID={generateTestID([SCREEN_ID, "title"])}
    >
      <LoadFailure queries={[cartQuery, paymentOptionQuery]} />
      {cart && (
        <PriceOverviewCard
          totalPrice={(checkout ?? cart).totalAmount}
          currencyId={(checkout ?? cart).currencyId}
          priceBreakdown={payment.priceBreakdown ?? priceBreakdown}
          testID={generateTestID([SCREEN_ID, "price_overview_card"])}
        />
      )}
      <PaymentMethodSelectionCard
        paymentMethods={(paymentOptionQuery.data ?? []).flatMap(
          ({ paymentMethod }) => paymentMethod?.paymentMethodType ?? [],
        )}
        expandedPaymentMethod={expandedMethod}
        pendingPaymentMethod={payment.pendingType}
        onExpand={setExpandedMethod}
        onDetailSelect={openDetails}
        testID={generateTestID([SCREEN_ID, "price_selection_card"])}
      />
    </FlightBookStep>
  );
};
