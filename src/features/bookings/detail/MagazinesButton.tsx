/*
 * Shows a button to the digital newspapers when the departure is near enough and an address for
 * this passenger can be made. Otherwise it renders nothing, not even the space below the button.
 */
import { useTranslation } from "react-i18next";
import { getEJournalUrl } from "@/features/more/shared";
import { ModalScreen } from "@/navigation/routeNames";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Spacer } from "@/ui/components/Spacer";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import type { BookingRetrieval } from "../records/BookingRetrieval";
import { isTimeForMagazines } from "./isTimeForMagazines";

interface MagazinesButtonProps {
  booking: BookingRetrieval;
  /** Of the flight that the passenger would read on. */
  departure: string;
}

/** Offers the digital newspapers around the departure, as long as they have an address. */
export const MagazinesButton = ({ booking, departure }: MagazinesButtonProps) => {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // Serves both the check for an address and the parameters of the modal, so the screen opens with
  // the very data that was checked. Missing values become empty strings.
  const reader = {
    bookingRef: booking.bookingRef,
    departureDate: booking.flightDate ?? "",
    lastName: booking.surname ?? "",
  };
  if (!isTimeForMagazines(departure) || !getEJournalUrl(reader)) return null;

  return (
    <>
      <ButtonWithClickLogging
        label={t(`routes:${ModalScreen.EJournal}`)}
        onPress={() => navigate(ModalScreen.EJournal, reader)}
      />
      <Spacer />
    </>
  );
};
