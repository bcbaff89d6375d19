/*
 * Checks what the app tells the push service and what it shows when messages arrive. The first
 * test follows one booking from the start through adding, removing and a reload, and compares the
 * body of each registration with the flights booked at that moment. Its request counts run on
 * through the whole test, so a step that sends one registration too many fails the next check. The
 * second test lets the message stream fail once before messages come through.
 */
import { fillForm, getShown, ofForm } from "./helpers/bookingForm";
import { getTrip } from "./helpers/getTrip";
import { control, openApp } from "./helpers/harness";
import { getRequests, waitForRequests } from "./helpers/requests";

const REGISTRATIONS = "/services/pushNotifications/registrations";
const INBOX = "/api/notifications/v0/";

interface Registration {
  pushToken: string;
  devicePlatform: string;
  bookedFlightSegments: object[];
}

/**
 * Waits for at least this many registrations, then reads them again and insists on the exact
 * number, so a surplus request is noticed as well. Numbers start at 1, hence the body at number -
 * 1.
 */
const waitForRegistration = async (number: number) => {
  await waitForRequests(REGISTRATIONS, number);
  const requests = await getRequests(REGISTRATIONS);
  expect(requests).toHaveLength(number);
  return requests[number - 1]?.body as Registration;
};

/**
 * The token is what follows the prefix in the path. The Set drops repeats, so three requests with
 * the same token give one entry.
 */
const getInboxTokens = async () => [
  ...new Set((await getRequests(INBOX)).map(({ path }) => path.slice(INBOX.length))),
];

// One zone lies ahead of UTC and the other behind it, so a departure date that shifts by a day in
// a conversion shows up in one of the two.
test.each(["Pacific/Auckland", "America/Los_Angeles"])(
  "with the browser in %s, the booked flights are registered on their own day",
  async (timeZone) => {
    const { page } = await openApp({ timeZone });
    const atStart = await waitForRegistration(1);
    expect(atStart).toMatchObject({ devicePlatform: "android", bookedFlightSegments: [] });
    await waitForRequests(INBOX);

    const trip = await getTrip("half-past-midnight");
    await page.getByTestId("tab_bar_button_travel").tap();
    await page.getByTestId("trips_view_empty_booking_add_booking_manually_button").tap();
    await fillForm(page, trip);
    await page.getByTestId(ofForm("button_findflight")).tap();
    const flights = [
      {
        pnrFilekey: "MCHVYL",
        carrierCode: "QV",
        flightNumber: "2365",
        departureDate: trip.departureDate,
        originAirport: "BKK",
        destinationAirport: "FRA",
      },
    ];
    // The token from the first registration must come back in each later one, also after the
    // reload; only the list of flights changes.
    const { pushToken } = atStart;
    expect(await waitForRegistration(2)).toMatchObject({
      pushToken,
      bookedFlightSegments: flights,
    });
    await waitForRequests(INBOX, 2);

    await page.getByTestId("booking_card_widget_0").waitFor();
    const { button } = getShown(page);
    await button("Booking options").first().tap();
    await button("Remove booking").tap();
    await button("Yes").tap();
    expect(await waitForRegistration(3)).toMatchObject({ pushToken, bookedFlightSegments: [] });

    await page.reload();
    expect(await waitForRegistration(4)).toMatchObject({ pushToken, bookedFlightSegments: [] });
    await waitForRequests(INBOX, 3);
    // Over all requests the inbox has been asked for under a single token, and that one differs
    // from the push token.
    const inboxTokens = await getInboxTokens();
    expect(inboxTokens).toHaveLength(1);
    expect(inboxTokens).not.toContain(pushToken);
  },
);

test("messages reach the running app, also when their service has failed before", async () => {
  await control("PUT", "faults", [{ path: "/push-stream", status: 503, times: 1 }]);
  const { page } = await openApp();
  const inbox = page.getByTestId("tab_bar_button_inbox");
  await inbox.getByText("1", { exact: true }).waitFor();
  // The first request gets the 503, so a second one proves that the app has tried again by itself.
  await waitForRequests("/push-stream", 2);

  // The count on the tab goes from 1 to 2 without a reload, so the message has reached the running
  // app.
  await control("POST", "push", { title: "Gate change", body: "Now B42" });
  await inbox.getByText("2", { exact: true }).waitFor();
});
