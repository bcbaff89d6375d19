/*
 * Draws one leg with preset airports and date, and checks that "Continue" hands on just the flight
 * the field shows. The destination changes after a flight was taken, so an old choice that lingers
 * would come to light.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { connectTrips } from "../testing/connectTrips";
import { FlightSearch } from "./FlightSearch";

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});

test("only the flight that the field shows is taken, whatever was chosen before", async () => {
  const sandbox = await connectTrips();
  const { deptDate } = await sandbox.getForm("tour-operator");
  const onUpdate = jest.fn();
  // Airports and date are preset, which leaves the flight as the only input.
  const drawLeg = (destination: string) => (
    <FlightSearch
      flightOptions={{ oneWay: false, differentAirports: false }}
      onUpdate={onUpdate}
      fixedDate={deptDate.value}
      defaultOrigin="FRA"
      defaultDestination={destination}
      hideAirports
    />
  );
  const choose = (position: number) =>
    fireEvent(
      screen.getByTestId(generateTestID("flight_picker") ?? "", { includeHiddenElements: true }),
      "select",
      { nativeEvent: { position } },
    );
  const getTakenFlights = async () => {
    // Forgets the calls of earlier rounds, so that only this press is counted.
    onUpdate.mockClear();
    await fireEvent.press(screen.getByRole("button", { name: "Continue" }));
    // The button takes one press at a time.
    await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
    return onUpdate.mock.calls.map(([{ destination }]) => destination);
  };

  await render(drawLeg("BKK"));
  await screen.findByDisplayValue(/QV2364/);
  // Nothing was chosen by hand: the flight shown at first is taken as it is.
  expect(await getTakenFlights()).toEqual(["BKK"]);

  await screen.rerender(drawLeg("HER"));
  await screen.findByDisplayValue("Please select ");
  // The flight to BKK no longer fits, so validation refuses and onUpdate isn't called.
  expect(await getTakenFlights()).toEqual([]);
  expect(screen.getByText("Please enter")).toBeOnTheScreen();

  await choose(1);
  expect(await getTakenFlights()).toEqual(["HER"]);
  // Position 0 is the placeholder, which takes the choice back.
  await choose(0);
  expect(await getTakenFlights()).toEqual([]);
});
