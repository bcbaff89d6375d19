/*
 * Gives the closing step a heading and two buttons. Each press calls `showDialog` and does no
 * navigating of its own.
 */
import { showDialog } from "@/services/platform/dialog";
import { ClosingStep } from "./ClosingStep";

export const BookingConfirmationScreen = () => (
  <ClosingStep
    heading="Booking Confirmation"
    buttonProps={[
      { label: "Done", onPress: () => showDialog({ title: "TODO: Dismiss the modal" }) },
      {
        label: "Save itinerary to calendar",
        type: "secondary",
        onPress: () => showDialog({ title: "TODO: Save to calendar" }),
      },
    ]}
  />
);
