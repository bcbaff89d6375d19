/*
 * Lets a developer pick a stored booking, tick some of its passengers and create boarding passes
 * for them. The picked reference and the ticked places are local state, and the booking itself is
 * looked up in the store's list on each render. Submitting generates one pass per ticked place,
 * stores them and opens the boarding passes.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { toNameCase } from "@/common/names";
import { addSpacesBetween } from "@/common/texts";
import { addBoardingPasses } from "@/features/boarding-passes";
import { type BookingRetrieval, getFlightJourneys, selectAllBookings } from "@/features/bookings";
import { getNextJourney } from "@/features/bookings/shared";
import { ModalScreen } from "@/navigation/routeNames";
import { ButtonName } from "@/services/platform/analytics";
import { useAppDispatch, useAppSelector } from "@/state/hooks";
import { ButtonWithClickLogging } from "@/ui/components/Button";
import { Checkbox } from "@/ui/components/Checkbox";
import { Container } from "@/ui/components/Container";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { PickerSelect } from "@/ui/components/PickerSelect";
import { Spacer } from "@/ui/components/Spacer";
import { tID } from "@/ui/design-system/testIdentifiers";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import { useAppNavigation } from "@/ui/navigation/useAppNavigation";
import { runAction } from "../runAction";
import { generateBoardingPass } from "./generateBoardingPass";

/**
 * A booking with reference ABC123 whose next journey goes from BER to PMI reads "ABC123: BER-PMI".
 * Without a next journey the reference stands alone.
 */
const describeBooking = ({ bookingRef, bookingDetails }: BookingRetrieval) => {
  const next = getNextJourney(getFlightJourneys(bookingDetails));
  return next ? `${bookingRef}: ${next.origin}-${next.destination}` : bookingRef;
};

/** Makes boarding passes for passengers of a stored booking and opens the deck. */
export const DeveloperAddBoardingPassesScreen = () => {
  const { t } = useTranslation("general");
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const pageStyles = useThemeAwareObject(createFormPageStyles);
  const bookings = useAppSelector(selectAllBookings);
  // Starts with the first booking, or null if there is none. The initial value is taken once, so
  // bookings added later do not change the choice.
  const [bookingRef, setBookingRef] = useState(bookings[0]?.bookingRef ?? null);
  /** The places of the chosen passengers in their booking. */
  const [ticked, setTicked] = useState<readonly number[]>([]);
  // Undefined when nothing is picked or the reference is no longer in the list; no checkboxes are
  // drawn then.
  const booking = bookings.find((one) => one.bookingRef === bookingRef);

  // A place is a position within one booking, so the ticks have to go when the booking changes.
  // Otherwise place 1 would silently mean another person.
  const choose = (newRef: string | null) => {
    setBookingRef(newRef);
    setTicked([]);
  };
  // Keeps the places in the booking's order, whatever the order of ticking: with 2 ticked, ticking
  // 0 gives 0, 2. The comparison is numeric because the default sort compares text and would put
  // 10 before 2.
  const tick = (place: number, isTicked: boolean) =>
    setTicked((old) =>
      isTicked ? [...old, place].sort((a, b) => a - b) : old.filter((one) => one !== place),
    );

  const submit = () =>
    void runAction("addMockBoardingPasses", async () => {
      // Ticks can outlive a booking that has left the store, so the button being enabled does not
      // prove that there is one.
      if (!booking) return;
      const passengers = ticked.map((place) => generateBoardingPass(booking, place));
      // Unwrapping turns a rejected action into a thrown error. Without it the deck would open
      // even though the passes were not stored.
      await dispatch(addBoardingPasses(passengers)).unwrap();
      navigate(ModalScreen.BoardingPasses);
    });

  return (
    <Container style={pageStyles.page}>
      <KeyboardAwareScrollView contentContainerStyle={pageStyles.content}>
        <PickerSelect
          label={t("booking_ref")}
          items={bookings.map((one) => ({ label: describeBooking(one), value: one.bookingRef }))}
          value={bookingRef}
          onValueChange={choose}
          identityTag="booking_ref"
        />
        <Spacer />
        {booking?.bookingDetails?.paxes.map(({ firstName, lastName, paxId }, place) => (
          <Checkbox
            key={paxId}
            label={toNameCase(addSpacesBetween([firstName, lastName, `(${paxId})`]))}
            checked={ticked.includes(place)}
            onChange={(isTicked) => tick(place, isTicked)}
            testID={tID(`developer_boarding_pass_pax_select_${place}`)}
          />
        ))}
        <Spacer />
        <ButtonWithClickLogging
          type="primary"
          name={ButtonName.SUBMIT}
          label={t("submit")}
          onPress={submit}
          disabled={ticked.length === 0}
          testID={tID("developer_add_boarding_passes")}
          identityTag="submit"
        />
      </KeyboardAwareScrollView>
    </Container>
  );
};
