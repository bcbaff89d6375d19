/*
 * Draws the main part of a pass: terminal, gate, group and seat on top, then the code to scan, the
 * route, the notches, the flight details and the special flags. Most values come straight from the
 * pass. The gate is the exception: it is worked out from the stored booking and check-in summary
 * first, and from the pass last.
 */
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import type { BookingRetrieval } from "@/features/bookings";
import {
  findFlightOfPass,
  getLatestGate,
  selectCheckInSummaryByLeg,
} from "@/features/bookings/shared";
import { useAppSelector } from "@/state/hooks";
import { Spacer } from "@/ui/components/Spacer";
import { Tokens } from "@/ui/design-system/tokens";
import { type BoardingPassStorePassenger, LoungeAccess } from "../BoardingPassStorePassenger";
import { BoardingPassCircles } from "./BoardingPassCircles";
import { BoardingPassInfo } from "./BoardingPassInfo";
import { BoardingPassMeta } from "./BoardingPassMeta";
import { FlightRouteDisplay } from "./FlightRouteDisplay";
import { QRCodeDisplay } from "./QRCodeDisplay";
import { SpecialFlags } from "./SpecialFlags";
import { useAirportCities } from "./useAirportCities";

interface BoardingPassBodyProps {
  passenger: BoardingPassStorePassenger;
  booking: BookingRetrieval | undefined;
}

const { gapS, gapL, gapXxl } = Tokens.spacing;

const styles = StyleSheet.create({
  section: { paddingHorizontal: gapXxl, paddingTop: gapS, paddingBottom: gapL },
});

/** The gate may have changed since the pass was printed. */
const useLatestGate = ({ passenger, booking }: BoardingPassBodyProps) => {
  const { pass, outdatedGate } = passenger;
  const bookingDetails = booking?.bookingDetails;
  const flight = findFlightOfPass(pass, bookingDetails);
  // The selector is built for one flight and kept until the flight changes, instead of being made
  // anew on each render.
  const summary = useAppSelector(useMemo(() => selectCheckInSummaryByLeg(flight), [flight]));
  const leg = flight?.legs[0];
  // A printed gate known to be outdated is not shown: with `gate` and `outdatedGate` both "B12"
  // nothing is left, while "B14" against "B12" stays.
  const printedGate = pass.gate === outdatedGate ? undefined : pass.gate;
  // `||` lets an empty gate fall back to the printed one too. If both are missing, the cell shows
  // its "not available" text.
  return getLatestGate({ leg, booking: bookingDetails, summary }) || printedGate;
};

/** The code, and everything that has to be known until the seat. */
export const BoardingPassBody = ({ passenger, booking }: BoardingPassBodyProps) => {
  const { pass } = passenger;
  const getCity = useAirportCities();
  const gate = useLatestGate({ passenger, booking });

  // A missing code gives two empty texts, and no city is looked up for it.
  const describeAirport = (code: string | null | undefined) => ({
    label: code ?? "",
    value: code ? getCity(code) : "",
  });

  // A standby code of "y" or "Y" puts "SBY" in place of the seat, even if the pass names one. For
  // the lounge, every value but `LoungeAccess.Allowed` reads "No", a missing one included.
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
