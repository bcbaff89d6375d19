import { CommonActions } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { wait } from "@/common/wait";
import { bookingsSlice, fetchBookings } from "@/features/bookings";
import { i18n, languageReady } from "@/i18n/i18n";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { renderScreen } from "@/ui/navigation/testing/renderScreen";
import { ApisFirstDestinationAddressScreen } from "./address/ApisFirstDestinationAddressScreen";
import { apisSlice } from "./apisSlice";
import { ContactDataForm } from "./contact/ContactDataForm";
import { EntryScreen } from "./entry/EntryScreen";
import { PassengerDetailsScreenFC } from "./passport/PassengerDetailsScreenFC";
import { submitApisEntries } from "./submission/submitApisEntries";
import { openBooking } from "./testing/openBooking";

jest.mock("@react-native-community/datetimepicker", () => ({
  __esModule: true,
  default: () => null,
}));

const Stack = createNativeStackNavigator();
const Booking = () => <Text>Booking</Text>;
const screens = {
  booking: Booking,
  "apis>entry": EntryScreen,
  "apis>passenger-details": PassengerDetailsScreenFC,
  "apis>first-destination-address": ApisFirstDestinationAddressScreen,
  "apis>contact-detail": ContactDataForm,
};

const { updateSubmitRequestPassenger, updateAllSubmitRequestPassengers, setSubmitRequest } =
  apisSlice.actions;

beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
});
afterEach(cleanup);

const openApp = async () => {
  const access = await openBooking("passport-data");
  await renderScreen(
    access.store,
    <Stack.Navigator>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component as never} />
      ))}
    </Stack.Navigator>,
  );
  const params = { bookingRef: access.getBooking().bookingRef };
  return {
    ...access,
    getEntry: () => access.getState().apis.submitRequest.data,
    open: (name: keyof typeof screens, more = {}) =>
      act(() => navigationRef.dispatch(CommonActions.navigate(name, { ...params, ...more }))),
    goBack: () => act(() => navigationRef.goBack()),
  };
};

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

test("a closed app continues with what was typed, and leaving drops it then, too", async () => {
  const { dispatch, getEntry, open, goBack, sandbox } = await openApp();
  const typed = { paxRef: { paxIndex: 0 }, travelDocumentNumber: "C01X00T47" };

  await open("apis>entry");
  await act(() => dispatch(updateSubmitRequestPassenger(typed)));
  const left = getEntry();
  expect(left?.informations[0]).toMatchObject(typed);
  await goBack();
  expect(getEntry()).toBeUndefined();
  if (!left) return;

  await act(() => dispatch(setSubmitRequest(left)));
  await open("apis>entry");
  expect(getEntry()).toBe(left);
  await goBack();
  expect(getEntry()).toBeUndefined();

  const others = { ...left, bookingReference: { reference: "ABCDEF" } };
  await act(() => dispatch(setSubmitRequest(others)));
  await sandbox.scriptAnswers({ path: "/api/apis", status: 500 });
  await act(() => dispatch(submitApisEntries()));
  await open("apis>entry");
  expect(getEntry()?.bookingReference.reference).toBe("DQXNHL");
  expect(getEntry()?.informations[0]).not.toMatchObject(typed);
  expect(screen.queryByText(/could not be submitted/)).toBeNull();
});

test("a new try takes the failure of the one before away", async () => {
  const { dispatch, getEntry, getState, open, sandbox } = await openApp();
  await open("apis>entry");
  const complete = {
    ...{ nationality: "DE", residenceCountry: "DE", travelDocumentIssueCountry: "DE" },
    ...{ dateOfBirth: "1985-11-30", travelDocumentNumber: "C01X00T47" },
    travelDocumentExpirationDate: "2099-01-31",
    firstNightAddress: { journeyCause: "transit", flightNumber: "QV1" } as const,
  };
  const getComplete = () => screen.getAllByRole("menuitem", { name: /, Complete, \d of 4$/ });
  expect(getComplete()).toHaveLength(1);
  await act(() => dispatch(updateAllSubmitRequestPassengers(complete)));
  expect(getComplete()).toHaveLength(4);
  const getMessages = () => getState().ui.pendingBannerNotifications;

  await sandbox.scriptAnswers({ path: "/api/apis", status: 500 });
  await press("Submit");
  await waitFor(() => expect(getMessages()).toMatchObject([{ isFailure: true }]));
  await sandbox.scriptAnswers();
  await act(() => wait(600));
  await press("Submit");
  await waitFor(() => expect(getEntry()).toBeUndefined());
  expect(getMessages()).toMatchObject([{ isFailure: false }]);
});

test("a stored flight date may carry a time", async () => {
  const { dispatch, getBooking, getEntry, open } = await openApp();
  const booking = getBooking();
  await act(() => dispatch(bookingsSlice.actions.reset()));
  const flightDate = `${booking.flightDate}T11:05:00-10:00`;
  await act(() => dispatch(bookingsSlice.actions.addBookingManually({ ...booking, flightDate })));
  await open("apis>entry");
  expect(getEntry()?.departureDate).toBe(booking.flightDate);
});

test("no date is made up, and nothing is stored before all is there", async () => {
  const { getEntry, open } = await openApp();
  await open("apis>entry");
  await open("apis>passenger-details", { paxIndex: 1 });
  await press("Continue");
  expect(screen.getAllByText("Please enter")).toHaveLength(6);
  expect(getEntry()?.informations[1]).toMatchObject({ dateOfBirth: undefined });
  expect(navigationRef.getCurrentRoute()?.name).toBe("apis>passenger-details");
});

test("passport data that are saved again leave the address alone that was given meanwhile", async () => {
  const { dispatch, getEntry, open } = await openApp();
  const paxRef = { paxIndex: 0 };
  const first = { journeyCause: "transit", flightNumber: "QV1" } as const;
  const second = { journeyCause: "transit", flightNumber: "QV2" } as const;
  const update = (change: object) =>
    act(() => dispatch(updateSubmitRequestPassenger({ paxRef, ...change })));

  await open("apis>entry");
  await update({
    nationality: "DE",
    residenceCountry: "DE",
    travelDocumentIssueCountry: "DE",
    travelDocumentNumber: "C01X00T47",
    travelDocumentExpirationDate: "2099-01-31",
    firstNightAddress: first,
  });
  await open("apis>passenger-details", paxRef);
  await update({ firstNightAddress: second });
  await fireEvent.changeText(screen.getByDisplayValue("C01X00T47"), "C01X00T48");
  await press("Continue");
  expect(getEntry()?.informations[0]).toMatchObject({
    travelDocumentNumber: "C01X00T48",
    firstNightAddress: second,
  });
});

test("another journey cause begins another address", async () => {
  const { getEntry, open } = await openApp();
  await open("apis>entry");
  await open("apis>first-destination-address", { paxIndex: 0 });
  await press("Continue");
  expect(screen.getByText("Please enter")).toBeOnTheScreen();
  expect(screen.queryByRole("button", { name: "Apply to all passengers" })).toBeNull();
  expect(getEntry()?.informations[0]?.firstNightAddress).toBeUndefined();
});

test("contact details in the making outlive a refresh, and leave the passport data alone", async () => {
  const { dispatch, getEntry, getState, goBack, open, sandbox } = await openApp();
  await open("apis>entry");
  const entry = getEntry();
  await open("apis>contact-detail");
  expect(getEntry()).toBe(entry);

  const email = screen.getByDisplayValue("joerdis.krueger-holm@mail.example");
  await fireEvent.changeText(email, "new@mail.example ");
  await act(() => dispatch(fetchBookings()));
  expect(email).toHaveDisplayValue("new@mail.example ");
  await press("Use for all");
  expect(screen.getAllByDisplayValue("new@mail.example ")).toHaveLength(4);
  await sandbox.takeRequests();

  await sandbox.scriptAnswers({ path: "/api/apis", status: 503 });
  await press("Submit");
  expect(await screen.findByText(/could not be submitted/)).toBeOnTheScreen();
  expect(screen.getAllByDisplayValue("new@mail.example")).toHaveLength(4);
  await goBack();
  expect(getState().apis.contactDetails).toEqual(apisSlice.getInitialState().contactDetails);
});

test("contact details that fail after their form was left say so", async () => {
  const { getState, goBack, open, sandbox } = await openApp();
  await open("apis>contact-detail");
  await press("Use for all");
  await sandbox.scriptAnswers({ path: "/api/apis", status: 503, delayMs: 100 });
  await press("Submit");
  await goBack();
  await waitFor(() =>
    expect(getState().ui.pendingBannerNotifications).toEqual([
      { message: expect.stringMatching(/could not be submitted/), isFailure: true },
    ]),
  );
});
