/*
 * Offers the kinds of stay as cards and either opens a form or writes the choice at once. Three
 * kinds lead to a form that gets the same route parameters, so it works on the same passenger;
 * transit needs no further details and is saved from here. The state and error of that write go to
 * the surrounding page.
 */
import { useCmsTranslation } from "@/i18n/useCmsTranslation";
import { StackScreen } from "@/navigation/routeNames";
import { ChevronRightCard } from "@/ui/components/Card";
import { Text } from "@/ui/components/Text";
import { textLooks } from "@/ui/design-system/typography";
import TravelReasonAddress from "@/ui/illustrations/TravelReasonAddress";
import TravelReasonCruise from "@/ui/illustrations/TravelReasonCruise";
import TravelReasonFinalDestination from "@/ui/illustrations/TravelReasonFinalDestination";
import TravelReasonMotorhome from "@/ui/illustrations/TravelReasonMotorhome";
import type { AppRoute } from "@/ui/navigation/RouteParams";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { formatPaxName } from "../../passengers/passengerRules";
import { DocumentChoicePage } from "../frame/DocumentChoicePage";
import { useChoiceWrites } from "../frame/useChoiceWrites";
import { useAddressFailureTexts } from "./useAddressFailureTexts";

/** Without a route, the choice says everything. */
const destinationTypeOptions = [
  {
    type: "RegulatoryAddressResidence",
    Icon: TravelReasonAddress,
    route: StackScreen.OnlineCheckInRegulatoryAddressResidence,
  },
  { type: "RegulatoryAddressTransit", Icon: TravelReasonFinalDestination, route: undefined },
  {
    type: "RegulatoryAddressCruise",
    Icon: TravelReasonCruise,
    route: StackScreen.OnlineCheckInRegulatoryAddressCruise,
  },
  {
    type: "RegulatoryAddressCar",
    Icon: TravelReasonMotorhome,
    route: StackScreen.OnlineCheckInRegulatoryAddressCar,
  },
] as const;

/** Asks what kind of stay follows the flight. */
export const AddDestinationTypeScreen = ({
  route: { params },
}: {
  route: AppRoute<typeof StackScreen.AddDestinationType>;
}) => {
  const { t } = useCmsTranslation();
  const navigation = useAppNavigation();
  // The same source gives both texts: the message for the current error, shown on the page, and
  // the notice for a write that fails again, which the write hook takes.
  const { getErrorMessage, failedAgain } = useAddressFailureTexts();
  const { passenger, savePassenger, isMutationPending, errorCode } = useChoiceWrites(
    params,
    failedAgain,
  );

  // The passenger is sent whole, so the other fields are spread in. The address is replaced rather
  // than merged: street or state of an earlier choice must not stay behind in a transit address.
  const chooseTransit = () => {
    // Without a passenger there is no record to put the address into, so a press does nothing.
    if (!passenger) return;
    savePassenger({ ...passenger, regulatoryAddress: { objectType: "RegulatoryAddressTransit" } });
  };

  // The `type` of an option is both the card's key and the end of its text key, so renaming one
  // also needs a new translation. An option whose route is undefined falls to `chooseTransit`, so
  // a second one without a form would be saved as transit too.
  return (
    <DocumentChoicePage
      passengerName={passenger ? formatPaxName(passenger) : ""}
      isMutationPending={isMutationPending}
      errorCode={errorCode}
      errorMessage={getErrorMessage(errorCode)}
    >
      <Text {...textLooks.strong} accessibilityRole="header">
        {t("usDestinationsSelection/selectDestionation")}
      </Text>
      {destinationTypeOptions.map(({ type, Icon, route }) => (
        <ChevronRightCard
          key={type}
          text={t(`usDestinationsSelection/${type}`)}
          iconLeft={<Icon />}
          onPress={route ? () => navigation.navigate(route, params) : chooseTransit}
        />
      ))}
    </DocumentChoicePage>
  );
};
