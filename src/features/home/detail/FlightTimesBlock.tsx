import { useTranslation } from "react-i18next";
import { type BookingLeg, DOTOperationalState } from "@/features/bookings";
import { getDelay } from "./getDelay";
import { LocationComponent } from "./LocationComponent";

interface FlightEndProps {
  time: string;
  estimated?: string;
  airportName: string;
  isCancelled: boolean;
}

/** The scheduled time, and below it the one that is expected by now. */
const FlightEnd = ({ time, estimated, airportName, isCancelled }: FlightEndProps) => {
  const { t } = useTranslation();
  const hasChanged = !isCancelled && getDelay(time, estimated) !== 0;

  return (
    <>
      <LocationComponent time={time} airportName={airportName} />
      {hasChanged && (
        <LocationComponent
          time={time}
          estimated={estimated}
          airportName={airportName}
          alertText={t("general:msg_dot_delayed")}
        />
      )}
    </>
  );
};

export const FlightTimesBlock = ({ leg }: { leg: BookingLeg }) => {
  const { t } = useTranslation();
  const isCancelled = leg.operationalState === DOTOperationalState.CNL;

  return (
    <>
      <FlightEnd
        time={leg.departure}
        estimated={leg.estimatedDepartureTime}
        airportName={leg.originText}
        isCancelled={isCancelled}
      />
      {isCancelled && (
        <LocationComponent
          operationalState={leg.operationalState}
          alertText={t("general:msg_cancelled")}
        />
      )}
      <FlightEnd
        time={leg.arrival}
        estimated={leg.estimatedArrivalTime}
        airportName={leg.destinationText}
        isCancelled={isCancelled}
      />
    </>
  );
};
