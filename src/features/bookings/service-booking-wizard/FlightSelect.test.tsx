/*
 * Checks the flight list together with a parent that stores the chosen flight. One test makes sure
 * that the stored flight matches the one on display when the destination changes or the
 * placeholder is chosen. The other tells a failed request from an empty result and tries it again.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import type { ServiceBookingFlight } from "../records/ServiceBooking";
import { connectTrips } from "../testing/connectTrips";
import { FlightSelect } from "./FlightSelect";

/**
 * Plays the part of the form: it keeps what FlightSelect reports and hands it back. The
 * destination is written out as text so that the tests can read the state, and without a flight it
 * says "undefined".
 */
const Leg = ({ destination, date }: { destination: string; date: string }) => {
  const [flight, setFlight] = useState<ServiceBookingFlight>();
  return (
    <>
      <FlightSelect
        origin="FRA"
        destination={destination}
        departureDate={date}
        flight={flight}
        onSelect={setFlight}
        flightLabel="Flight"
        flightPlaceholder="Select flight"
      />
      <Text>{`taken to ${flight?.destination}`}</Text>
    </>
  );
};

/**
 * The picker is hidden from accessibility queries, so it has to be included explicitly. Position 0
 * is the placeholder and flights start at 1.
 */
const choose = (position: number) =>
  fireEvent(
    screen.getByTestId(generateTestID("flight_picker") ?? "", { includeHiddenElements: true }),
    "select",
    { nativeEvent: { position } },
  );

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

test("only the flight that the field shows is taken, whatever was chosen before", async () => {
  const sandbox = await connectTrips();
  // The date comes from the sandbox's own form, to fit the flights it offers.
  const date = (await sandbox.getForm("tour-operator")).deptDate.value;

  await render(<Leg destination="BKK" date={date} />);
  await screen.findByRole("button", { name: /QV2364/ });
  // The flight was taken without any choice by the user.
  expect(screen.getByText("taken to BKK")).toBeOnTheScreen();

  // The parent keeps its state here, so the flight to BKK goes away only if FlightSelect itself
  // reports that nothing is chosen.
  await screen.rerender(<Leg destination="HER" date={date} />);
  await screen.findByRole("button", { name: /Please select/ });
  expect(screen.getByText("taken to undefined")).toBeOnTheScreen();

  await choose(1);
  expect(screen.getByText("taken to HER")).toBeOnTheScreen();
  // Going back to the placeholder has to clear the stored flight, not just the text in the field.
  await choose(0);
  expect(screen.getByText("taken to undefined")).toBeOnTheScreen();
});

test("flights that couldn't be loaded aren't called missing, and can be asked for again", async () => {
  const sandbox = await connectTrips();
  const date = (await sandbox.getForm("tour-operator")).deptDate.value;
  await sandbox.scriptAnswers({ path: "/api/serviceBooking", status: 500 });
  await render(<Leg destination="BKK" date={date} />);
  const again = await screen.findByRole("button", { name: "Try again" });
  expect(screen.getByText(/issue occurred while loading flights/)).toBeOnTheScreen();
  // An error must not read as if there were no flights on that day.
  expect(screen.queryByRole("button", { name: /No flights found/ })).toBeNull();

  // Called without a script, so the failure no longer applies and the next request gets its
  // flights.
  await sandbox.scriptAnswers();
  await fireEvent.press(again);
  await screen.findByRole("button", { name: /QV2364/ });
  expect(screen.queryByRole("button", { name: "Try again" })).toBeNull();
});
