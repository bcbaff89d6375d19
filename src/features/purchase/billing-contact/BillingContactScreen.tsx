import { useTranslation } from "react-i18next";
import { useBillingContactDebugAutoFill } from "@/developer/shared";
import { ModalScreen, StackScreen } from "@/navigation/routeNames";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useStickyBottom, useStickyBottomNavigation } from "@/ui/navigation/stickyBottom";
import { useCart } from "../cart/useCart";
import { FlightBookBottom } from "../step-frame/FlightBookBottom";
import { FlightBookStep } from "../step-frame/FlightBookStep";
import { BillingContactCard } from "./BillingContactCard";
import { isBillingContactComplete } from "./isBillingContactComplete";

const SCREEN_ID = "flightbook_billingcontact";

/** The step that needs to know who pays. */
export const BillingContactScreen = ({
  route,
}: {
  route: AppRoute<typeof StackScreen.FlightBookBillingContact>;
}) => {
  const { cartId = "" } = route.params ?? {};
  const { t } = useTranslation();
  const navigation = useStickyBottomNavigation();
  const { cartQuery, mutateCartCustomerAddress } = useCart({ cartId });
  const contact = cartQuery.data?.customerAddress;
  const fillWithTestData = useBillingContactDebugAutoFill({
    refetchCart: cartQuery.refetch,
    mutateCartCustomerAddress,
  });

  useStickyBottom(
    <FlightBookBottom
      buttonProps={[
        {
          label: t("translationBundle:buttons:continue"),
          disabled: !isBillingContactComplete(contact),
          onPress: () => navigation.navigate(StackScreen.FlightBookPaymentSelection),
        },
      ]}
    />,
  );

  return (
    <FlightBookStep
      headline={t("translationBundle:billingContact:headline")}
      subline={t("translationBundle:billingContact:subline")}
      testID={SCREEN_ID}
      onHeadlinePress={fillWithTestData}
    >
      <BillingContactCard
        billingContactData={contact}
        onAddEditPressed={() => navigation.navigate(ModalScreen.AddBillingContactModal, { cartId })}
        testID={`${SCREEN_ID}_card`}
      />
    </FlightBookStep>
  );
};
