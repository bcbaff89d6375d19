/*
 * Gives the closing step a single button, whose press navigates to the confirmation route. Heading
 * and label are plain strings, not translation keys.
 */
import { StackScreen } from "@/navigation/routeNames";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { ClosingStep } from "./ClosingStep";

export const BookingOverviewScreen = () => {
  const { navigate } = useAppNavigation();

  return (
    <ClosingStep
      heading="Booking Overview"
      buttonProps={[
        {
          label: "Pay 2,519.94 €",
          onPress: () => navigate(StackScreen.FlightBookBookingConfirmation),
        },
      ]}
    />
  );
};
