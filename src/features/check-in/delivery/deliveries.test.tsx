/*
 * Checks how a delivery is searched for, what is handed to analytics and how missing acceptance
 * criteria are put into words. The search function renders useDeliveries with a new store of the
 * given bookings, while the sandbox answers with one scripted delivery and keeps the requests for
 * inspection. The query client and the sandbox outlive a test, so both are emptied after each one.
 * The wording is tested without them, by calling collectMissingAcceptanceCriteria directly.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, cleanup, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import type { BookingDetails, BookingRetrieval } from "@/features/bookings";
import "@/i18n/i18n";
import {
  AcceptanceCriteriaSubtype as Subtype,
  AcceptanceCriteriaType as Type,
} from "@/services/backend/delivery/enumerations";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createDelivery, createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { createCheckInStore } from "../testing/createCheckInStore";
import { useDeliveries } from "./useDeliveries";
import { collectMissingAcceptanceCriteria } from "./useMissingAcceptanceCriteria";

// A fixed token spares the tests the sign-in of a guest account.
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

/**
 * The departure is late in the evening, nine hours ahead of UTC. In a zone twelve hours ahead it
 * is already 02:30 on 2 June, yet the search must use the day as written, 2026-06-01. The details
 * hold just a few fields, hence the cast.
 */
const booking: BookingRetrieval = {
  surname: "Müller",
  bookingRef: "71000001",
  flightDate: "2026-06-01T23:30:00+09:00",
  bookingDetails: {
    reference: { tourOperator: "QVO" },
    items: [
      {
        itemType: "FlightJourneyItem",
        tariff: "ECO",
        flightJourneys: [
          { origin: "FRA", bookingRefs: [{ reference: "71000001" }, { reference: "ABCDEF" }] },
        ],
      },
    ],
  } as unknown as BookingDetails,
};

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
  await sandbox.scriptAnswers({ path: "/services/deliveries", body: createDelivery() });
});
// Unmounting comes first, so that no mounted screen is still using the cache when it is cleared.
// Taking the requests discards them; otherwise the next test would find an old one in first place.
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  await sandbox.takeRequests();
});

const search = (props: Parameters<typeof useDeliveries>[0], ...stored: BookingRetrieval[]) => {
  const store = createCheckInStore(...stored);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </Provider>
  );
  return renderHook(() => useDeliveries(props), { wrapper });
};

const fallbacks = { fallbackSurname: "Sample", fallbackDepartureDate: "2026-07-02" };
const fromFallbacks = { lastNames: "Sample", departureDate: "2026-07-02" };
const fromBooking = { lastNames: "Müller", departureDate: "2026-06-01" };

// An empty surname counts as lacking. The fallback then fills in the name alone, and the day still
// comes from the booking.
test.each([
  ["a stored booking's own day and name", fallbacks, [booking], fromBooking],
  ["the fallbacks without a booking", fallbacks, [], fromFallbacks],
  [
    "the fallback for a name that the booking lacks",
    fallbacks,
    [{ ...booking, surname: "" }],
    { ...fromBooking, lastNames: "Sample" },
  ],
  ["the reference alone", {}, [], {}],
])("a delivery is searched with %s", async (_, props, stored, expected) => {
  const { result } = await search({ bookingRef: "71000001", ...props }, ...stored);
  await waitFor(() => expect(result.current.delivery).toBeDefined());

  const [request] = await sandbox.takeRequests();
  // The whole query is compared, so the row that expects {} also proves that neither a name nor a
  // day is sent.
  expect(request?.query).toEqual({
    recordLocator: "71000001",
    checkAcceptanceCriteria: "true",
    ...expected,
  });
});

test("a screen that shows a forgotten answer asks again", async () => {
  const { result } = await search({ bookingRef: "71000001" }, booking);
  await waitFor(() => expect(result.current.delivery).toBeDefined());

  // The hook stays mounted while its answer is forgotten, so it has to load again by itself: one
  // request from before and one from after make the two expected below.
  await act(async () => result.current.clearCache());

  await waitFor(() => expect(result.current.delivery).toBeDefined());
  expect(await sandbox.takeRequests()).toHaveLength(2);
});

test("analytics know the booking's other reference and leave gaps empty", async () => {
  const { result } = await search({ bookingRef: "71000001" }, booking);
  await waitFor(() => expect(result.current.delivery).toBeDefined());
  // "ABCDEF" is the entry of bookingRefs that differs from the booking's own reference. The
  // booking has no haul, and the field is then an empty string instead of being left out.
  expect(result.current.trackingData).toMatchObject({
    application: "Mobile",
    booking_id: "71000001",
    booking_pnr: "ABCDEF",
    booking_ob_date: "2026-06-01",
    booking_to: "QVO",
    booking_origin: "FRA",
    booking_haul: "",
    tariff: "ECO",
  });
});

test.each([
  [[Type.DOCUMENT, Subtype.PASSPORT], ["passport"]],
  [[Type.DOCUMENT, Subtype.VISA], ["visa"]],
  [[Type.DOCUMENT, Subtype.REDRESS_NUMBER], ["optionalData"]],
  [[Type.DOCUMENT, Subtype.KNOWN_TRAVELLER], []],
  [[Type.DOCUMENT, Subtype.ID_CARD], []],
  [[Type.ADDRESS, Subtype.DESTINATION], ["address"]],
  [[Type.ADDRESS, Subtype.RESIDENCE], []],
  [[Type.UNKNOWN, Subtype.ALIEN_PERMIT], ["optionalData"]],
  [[Type.NATIONALITY, Subtype.NO_SUBTYPE], []],
] as const)("a missing %s is announced as %j", ([criteriaType, criteriaSubtype], words) => {
  const missing = { criteriaType, criteriaSubtype, mandatory: true };
  const needsContact = {
    criteriaType: Type.EMERGENCYCONTACT,
    criteriaSubtype: Subtype.NO_SUBTYPE,
    mandatory: false,
  };
  // Two passengers lack the same thing, which must be announced once. The third lacks nothing and
  // must add nothing.
  const pax = [
    createDeliveryPax(1, { missingAcceptanceCriteria: [missing] }),
    createDeliveryPax(2, { missingAcceptanceCriteria: [missing, needsContact] }),
    createDeliveryPax(3),
  ];
  // The contact that the second passenger lacks adds "optionalData" to each row, although it isn't
  // mandatory. A missing passport thus gives passport and optionalData; for a redress number the
  // Set keeps the repeated word once.
  const expected = [...new Set([...words, "optionalData"])];
  // The function passed in returns the key itself, so the test compares keys and their order, not
  // translated texts.
  expect(collectMissingAcceptanceCriteria(pax, (key) => key)).toEqual(
    expected.map((word) => `translationBundle:entryScreen:${word}`),
  );
});
