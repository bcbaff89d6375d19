/*
 * Sets up the modal in which a passenger's destination is entered: the choice of the kind of stay
 * and the address forms behind it. The modal's own parameters are handed to the stack, which is
 * how the screens learn the delivery and the passenger.
 */
import { useTranslation } from "react-i18next";
import { type ModalScreen, StackScreen } from "@/navigation/routeNames";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { DocumentModalStack } from "../frame/DocumentModalStack";
import { AddDestinationTypeScreen } from "./AddDestinationTypeScreen";
import { RegulatoryAddressForm } from "./RegulatoryAddressForm";

/**
 * The choice comes first in the list. The three address routes share one component, so only the
 * route tells it which form is meant.
 */
const screens = [
  {
    name: StackScreen.AddDestinationType,
    component: AddDestinationTypeScreen,
    titleKey: "usDestinationsSelection/modalTitle",
  },
  { name: StackScreen.OnlineCheckInRegulatoryAddressResidence, component: RegulatoryAddressForm },
  { name: StackScreen.OnlineCheckInRegulatoryAddressCar, component: RegulatoryAddressForm },
  { name: StackScreen.OnlineCheckInRegulatoryAddressCruise, component: RegulatoryAddressForm },
];

export const OnlineCheckInDestinationNavigation = ({
  route,
}: {
  route: AppRoute<typeof ModalScreen.OnlineCheckInDestination>;
}) => {
  const { t } = useTranslation();
  return (
    <DocumentModalStack
      screens={screens}
      testID="online_check_in_add_destination_header"
      closeButton={{ side: "left", label: t("general:cancel") }}
      params={route.params}
    />
  );
};
