import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import type { BookingRetrieval } from "@/features/bookings";
import { getLatestGate, selectCheckInSummaryByLeg } from "@/features/bookings/shared";
import { useAppSelector } from "@/state/hooks";
import { Spacer } from "@/ui/components/Spacer";
import { Tokens } from "@/ui/design-system/tokens";
import { LoungeAccess, type PassData } from "../BoardingPassStorePassenger";
import { findBookedFlight } from "../selection/findBookedFlight";
import { BoardingPassCircles } from "./BoardingPassCircles";
import { BoardingPassInfo } from "./BoardingPassInfo";
import { BoardingPassMeta } from "./BoardingPassMeta";
import { FlightRouteDisplay } from "./FlightRouteDisplay";
import { QRCodeDisplay } from "./QRCodeDisplay";
import { SpecialFlags } from "./SpecialFlags";
import { useAirportCities } from "./useAirportCities";

interface BoardingPassBodyProps {
  pass: PassData;
  booking: BookingRetrieval | undefined;
}

const { gapS, gapL, gapXxl } = Tokens.spacing;

const styles = StyleSheet.create({
  section: { paddingHorizontal: gapXxl, paddingTop: gapS, paddingBottom: gapL },
});

/** The gate may have changed since the pass was printed. */
const useLatestGate = ({ pass, booking }: BoardingPassBodyProps) => {
  const bookingDetails = booking?.bookingDetails;
  const flight = findBookedFlight(pass, bookingDetails);
  const summary = useAppSelector(useMemo(() => selectCheckInSummaryByLeg(flight), [flight]));
  const leg = flight?.legs[0];
  return getLatestGate({ leg, booking: bookingDetails, summary }) || pass.gate;
};

/** The code, and everything that has to be known until the seat. */
export const BoardingPassBody = ({ pass, booking }: BoardingPassBodyProps) => {
  const getCity = useAirportCities();
  const gate = useLatestGate({ pass, booking });

  const describeAirport = (code: string | null | undefined) => ({
    label: code ?? "",
    value: code ? getCity(code) : "",
  });

  return (
    <View style={styles.section}>
      <BoardingPassMeta
        terminal={pass.terminalDeparture}
        gate={gate}
        group={pass.boardingZone}
        seat={pass.standbyPriorityCode?.toLowerCase() === "y" ? "SBY" : pass.seat}
      />
      <Spacer size="gapXxl" />
      <QRCodeDisplay qrCodeValue={pass.barCodeStream} />
      <Spacer size="gapS" />
      <FlightRouteDisplay
        departure={describeAirport(pass.originAirportCode)}
        arrival={describeAirport(pass.destinationAirportCode)}
      />
      <BoardingPassCircles />
      <Spacer size="gapXs" />
      <BoardingPassInfo
        boarding={pass.boardingTime}
        flight={pass.flight}
        compartment={pass.compartment}
        lounge={pass.lounge === LoungeAccess.Allowed ? "Yes" : "No"}
        overheadBin={pass.ovhb}
      />
      <SpecialFlags passData={pass} />
    </View>
  );
};
