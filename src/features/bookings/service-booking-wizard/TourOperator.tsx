/*
 * Leads through the steps of a tour operator booking and gathers its data. Each page hands its
 * part to goOnWith, which merges it into the one serviceBooking held here and moves on, until
 * Confirmation gets the whole. PageView keeps all pages mounted, so input survives going back and
 * forth.
 */
import { type ComponentRef, useCallback, useRef, useState } from "react";
import type { ScrollView } from "react-native";
import { getCurrentLanguage, getSimpleLanguageCode } from "@/i18n/languages";
import { KeyboardAwareScrollView } from "@/ui/components/KeyboardAwareScrollView";
import { useThemeAwareObject } from "@/ui/design-system/theme";
import { createFormPageStyles } from "@/ui/forms/createFormPageStyles";
import type { ServiceBooking } from "../records/ServiceBooking";
import { Confirmation } from "./Confirmation";
import { type FlightOptions, FlightSearch } from "./FlightSearch";
import { PageView } from "./PageView";
import { Passengers } from "./Passengers";
import { getNeighbourStep, TourOperatorStep } from "./TourOperatorStep";

export interface TourOperatorProps {
  tourOperator: string;
  bookingRef: string;
  departureDate: string;
  lastName: string;
}

/** The pages on which a tour operator's passenger describes the trip, in the order of the steps. */
export const TourOperator = ({
  tourOperator,
  bookingRef,
  departureDate,
  lastName,
}: TourOperatorProps) => {
  const styles = useThemeAwareObject(createFormPageStyles);
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  // Also the index of the child that PageView shows.
  const [step, setStep] = useState<number>(TourOperatorStep.FLIGHT_SEARCH);
  const [flightOptions, setFlightOptions] = useState<FlightOptions>({
    oneWay: false,
    differentAirports: false,
  });
  // Built on the first render only; later changes of the props don't reach the booking.
  const [serviceBooking, setServiceBooking] = useState<ServiceBooking>(() => ({
    language: getSimpleLanguageCode(getCurrentLanguage()),
    bookingReference: bookingRef,
    tourOperator,
    departure: departureDate,
    lastName,
    flights: [],
    pax: [],
  }));
  // Undefined until the first search is done, so the return page starts without defaults.
  const [outbound] = serviceBooking.flights;

  // With oneWay set, going on from step 0 leads to 2 and going back from 2 leads to 0.
  const move = (direction: 1 | -1) =>
    setStep(getNeighbourStep(step, direction, flightOptions.oneWay));
  const goBack = () => move(-1);
  // Replaces whole fields: submitting the first search again sets flights to that one flight and
  // so drops a return flight chosen earlier.
  const goOnWith = (entered: Partial<ServiceBooking>) => {
    setServiceBooking({ ...serviceBooking, ...entered });
    move(1);
  };
  // Runs when the step changes and, through Passengers, when another passenger's form is shown,
  // since all of them share this scroll view.
  const scrollToTop = useCallback(
    () => scrollView.current?.scrollTo({ y: 0, animated: false }),
    [],
  );

  // The order of the children must match the numbers in TourOperatorStep. The return search gets
  // the outbound airports swapped, and the outbound arrival as the earliest time to leave.
  return (
    <KeyboardAwareScrollView ref={scrollView} contentContainerStyle={styles.content}>
      <PageView page={step} onPageShown={scrollToTop}>
        <FlightSearch
          fixedDate={departureDate}
          flightOptions={flightOptions}
          setFlightOptions={setFlightOptions}
          onUpdate={(flight) => goOnWith({ flights: [flight] })}
        />
        <FlightSearch
          secondFlight
          flightOptions={flightOptions}
          hideAirports={!flightOptions.differentAirports}
          defaultOrigin={outbound?.destination}
          defaultDestination={outbound?.origin}
          outboundArrival={outbound?.arrival}
          onUpdate={(flight) => goOnWith({ flights: outbound ? [outbound, flight] : [] })}
        />
        <Passengers
          onUpdate={(pax) => goOnWith({ pax })}
          onBack={goBack}
          onPageShown={scrollToTop}
        />
        <Confirmation serviceBooking={serviceBooking} onBack={goBack} />
      </PageView>
    </KeyboardAwareScrollView>
  );
};
