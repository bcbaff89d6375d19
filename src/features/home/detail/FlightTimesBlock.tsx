/*
 * Stacks the departure and the arrival of a leg, with a notice between them if the flight is
 * cancelled. Each end compares its scheduled with its estimated time and, by the sign of the
 * result, hands `LocationComponent` what makes one row or two.
 */
import { useTranslation } from "react-i18next";
import { type BookingLeg, DOTOperationalState, isFlightCancelled } from "@/features/bookings";
import { getDelay } from "./getDelay";
import { LocationComponent } from "./LocationComponent";

interface FlightEndProps {
  time: string;
  estimated?: string | null;
  airportName: string;
  isCancelled: boolean;
}

/** A delay has a row of its own; an earlier time takes the place of the scheduled one. */
const FlightEnd = ({ time, estimated, airportName, isCancelled }: FlightEndProps) => {
  const { t } = useTranslation();
  // Zero for a cancelled flight, so an estimate that is still there adds no delay and replaces no
  // time.
  const delay = isCancelled ? 0 : getDelay(time, estimated);

  // The first row gets the estimate just for an earlier time. With a later one `LocationComponent`
  // would draw the alert in place of the airport. So 10:00 expected at 10:20 gives two rows, and
  // expected at 09:50 gives one.
  return (
    <>
      <LocationComponent
        time={time}
        estimated={delay < 0 ? estimated : undefined}
        airportName={airportName}
      />
      {delay > 0 && (
        <LocationComponent
          time={time}
          estimated={estimated}
          alertText={t("general:msg_dot_delayed")}
        />
      )}
    </>
  );
};

export const FlightTimesBlock = ({ leg }: { leg: BookingLeg }) => {
  const { t } = useTranslation();
  const isCancelled = isFlightCancelled(leg);

  // An empty place name falls back to the airport's code, as `||` passes over empty strings too.
  return (
    <>
      <FlightEnd
        time={leg.departure}
        estimated={leg.estimatedDepartureTime}
        airportName={leg.originText || leg.origin}
        isCancelled={isCancelled}
      />
      {isCancelled && (
        <LocationComponent
          operationalState={DOTOperationalState.CNL}
          alertText={t("general:msg_cancelled")}
        />
      )}
      <FlightEnd
        time={leg.arrival}
        estimated={leg.estimatedArrivalTime}
        airportName={leg.destinationText || leg.destination}
        isCancelled={isCancelled}
      />
    </>
  );
};
