/*
 * Lists the cart's passengers as cards, grouped by type, and lets the purchase go on once all of
 * them are complete. A press on a card opens the modal for that passenger. Nothing is handed back
 * from there: the modal's save updates the cached cart that this screen reads too, which redraws
 * the card and the continue button.
 */
import { useTranslation } from "react-i18next";
import { usePassengerDebugAutoFill } from "@/developer/shared";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useStickyBottom, useStickyBottomNavigation } from "@/ui/navigation/stickyBottom";
import { useCart } from "../cart/useCart";
import { FlightBookBottom } from "../step-frame/FlightBookBottom";
import { FlightBookStep } from "../step-frame/FlightBookStep";
import { LoadFailure } from "../step-frame/LoadFailure";
import { PassengerDetailsCard } from "./PassengerDetailsCard";
import { groupPassengersByType, isPassengerDetailsComplete } from "./passengerRules";

const SCREEN_ID = "flightbook_passengerdetails";

/** The step that needs to know everybody who flies. */
export const PassengerDetailsScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.FlightBookPassengerDetails>;
}) => {
  // The route may come without params. The empty id then keeps `useCart` from asking the service.
  const { cartId = "" } = route.params ?? {};
  const { t } = useTranslation();
  const navigation = useStickyBottomNavigation();
  const { cartQuery } = useCart({ cartId });
  const { data: cart, refetch } = cartQuery;
  const passengers = cart?.pax;
  const fillWithTestData = usePassengerDebugAutoFill({
    cartId,
    cart,
    refetchCart: refetch,
    fillAllPassengers: true,
  });

  // While no cart is loaded, `passengers?.every(...)` is undefined and its negation true, so the
  // button starts out disabled. One incomplete passenger is enough to keep it so.
  useStickyBottom(
    <FlightBookBottom
      buttonProps={[
        {
          label: t("translationBundle:buttons:continue"),
          disabled: !passengers?.every(isPassengerDetailsComplete),
          onPress: () => navigation.navigate(StackScreen.FlightBookBillingContact),
        },
      ]}
    />,
  );

  // `index` restarts in each group: two adults and a child give 0 of 2, 1 of 2 and 0 of 1.
  // `flatMap` then joins the groups into one list, in which the passenger's id is the key.
  return (
    <FlightBookStep
      headline={t("translationBundle:passengerDetails:headline")}
      subline={t("translationBundle:passengerDetails:subline")}
      testID={SCREEN_ID}
      onHeadlinePress={fillWithTestData}
    >
      <LoadFailure queries={[cartQuery]} errorMessageKey="error_passenger_details_cart" />
      {groupPassengersByType(passengers).flatMap((group) =>
        group.map((pax, index) => (
          <PassengerDetailsCard
            key={pax.id}
            pax={pax}
            index={index}
            totalPaxTypeCount={group.length}
            onAddEditPress={() =>
              navigation.navigate(ModalScreen.AddPassengerDetailsModal, { cartId, paxId: pax.id })
            }
            testID={generateTestID([SCREEN_ID, `card-${pax.id}`]) ?? ""}
          />
        )),
      )}
    </FlightBookStep>
  );
};
