/*
 * Checks the debug auto-fill from the tap to the saved cart. The tap detector and the birth dates
 * are tested alone, with clock and chance replaced. The two cart tests run the hooks against a
 * sandbox backend and read the cart back from it, so they see what was really saved. The sandbox
 * is shared, but each cart test creates a cart of its own.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { addDays } from "date-fns/addDays";
import { differenceInYears } from "date-fns/differenceInYears";
import { parseISO } from "date-fns/parseISO";
import { isEnvStaging } from "@/config/environments";
import { chooseFare } from "@/features/purchase/testing/chooseFare";
import { cartApi } from "@/services/backend/cart/cartApi";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { generateDateOfBirth } from "./generateDateOfBirth";
import { generateSimpleMockPassengerData } from "./generateSimpleMockPassengerData";
import { useBillingContactDebugAutoFill } from "./useBillingContactDebugAutoFill";
import { useDebugTapDetector } from "./useDebugTapDetector";
import { usePassengerDebugAutoFill } from "./usePassengerDebugAutoFill";

// Just isEnvStaging is replaced; the module's other exports stay real.
jest.mock("@/config/environments", () => ({
  ...jest.requireActual("@/config/environments"),
  isEnvStaging: jest.fn(),
}));
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
});
// Set before each test, so the false of the live build test doesn't carry over.
beforeEach(() => jest.mocked(isEnvStaging).mockReturnValue(true));
afterEach(() => jest.restoreAllMocks());

// Times are milliseconds from the first tap. Five taps must fit into less than 2000 ms: 1999
// triggers, 2000 doesn't. After a trigger a pause of 3000 ms follows: with the trigger at 4, the
// taps at 2900 and 2950 don't count, which leaves three, while the series starting at 3004
// triggers again.
test.each([
  ["four taps", [0, 100, 200, 300], 0],
  ["five quick ones", [0, 400, 800, 1200, 1999], 1],
  ["five slower ones", [0, 500, 1000, 1500, 2000], 0],
  ["ten quick ones", [0, 1, 2, 3, 4, 5, 6, 7, 8, 9], 1],
  ["a second series too early", [0, 1, 2, 3, 4, 2900, 2950, 3100, 3200, 3300], 1],
  ["a second series later", [0, 1, 2, 3, 4, 3004, 3005, 3006, 3007, 3008], 2],
])("%s", async (_name, times, triggers) => {
  const action = jest.fn();
  const { result } = await renderHook(() => useDebugTapDetector(action));
  const clock = jest.spyOn(Date, "now");
  for (const time of times) {
    clock.mockReturnValue(1_000_000 + time);
    result.current();
  }
  expect(action).toHaveBeenCalledTimes(triggers);
});

test("a live build ignores taps and has no test passengers", async () => {
  jest.mocked(isEnvStaging).mockReturnValue(false);
  const action = jest.fn();
  const { result } = await renderHook(() => useDebugTapDetector(action, 1));
  result.current();
  expect(action).not.toHaveBeenCalled();
  expect(() => generateSimpleMockPassengerData("ADULT", 0)).toThrow("only be used in development");
});

// SOMEBODY stands for an unknown type, which gets the adult range.
test.each([
  ["ADULT", 16, 65],
  ["ADOLESCENT", 12, 15],
  ["CHILD", 2, 11],
  ["INFANT", 0, 1],
  ["SOMEBODY", 16, 65],
])("the age of %s lies between %i and %i, on the first and last day, too", (type, from, to) => {
  const now = new Date();
  // Chance 0 picks the earliest birth date, thus the oldest age, and a chance just below 1 the
  // latest. A CHILD comes out as 11 and then as 2.
  const ages = [0, 0.999_999_999].map((chance) => {
    jest.spyOn(Math, "random").mockReturnValue(chance);
    const born = parseISO(generateDateOfBirth(type, now));
    // born is a midnight, so a birth date of today would give tomorrow's midnight and fail.
    expect(addDays(born, 1) <= now).toBe(true);
    return differenceInYears(now, born);
  });
  expect(ages).toEqual([to, from]);
});

/**
 * The calls follow each other at once, well within the detector's 2000 ms.
 */
const tapFiveTimes = (tap?: () => void) =>
  act(async () => {
    for (let taps = 0; taps < 5; taps += 1) tap?.();
  });

const createCart = () => {
  // A child between the adults tells numbering by type from numbering by place: the third
  // passenger must become Adult2, not Adult3.
  const paxTypes = ["ADULT", "CHILD", "ADULT", "INFANT"] as const;
  return cartApi.createCart({
    agencyId: "46897",
    currencyId: "EUR",
    localeId: "en-GB",
    pax: paxTypes.map((paxTypeId) => ({
      paxTypeId,
      items: [{ itemType: "CartFlightItem", productId: chooseFare({ paxTypeId }).id }],
    })),
  });
};

test("all passengers of a cart are filled, but for the one that the service refuses", async () => {
  const cart = await createCart();
  const params = { cartId: cart.id };
  const refused = cart.pax?.[1]?.id;
  // The refused child comes before two others, so the test also shows that the filling goes on
  // after a failure.
  await sandbox.scriptAnswers({ path: `/services/carts/${cart.id}/pax/${refused}`, status: 500 });
  const refetchCart = jest.fn(async () => {});
  const { result } = await renderHook(() =>
    usePassengerDebugAutoFill({ cartId: cart.id, cart, refetchCart, fillAllPassengers: true }),
  );
  await tapFiveTimes(result.current);
  await waitFor(() => expect(refetchCart).toHaveBeenCalledTimes(1));

  const { pax } = await cartApi.getCart({ params });
  expect(pax?.map(({ firstName, gender, title }) => [firstName, gender, title])).toEqual([
    ["Adult1", "MALE", "DR"],
    [undefined, undefined, undefined],
    ["Adult2", "FEMALE", undefined],
    ["Infant1", "MALE", undefined],
  ]);
});

test("one passenger's form is filled and saved, and so is the billing contact", async () => {
  const cart = await createCart();
  const params = { cartId: cart.id };
  const currentPax = cart.pax?.[2];
  const paxId = currentPax?.id ?? "";
  const setFormData = jest.fn();
  const saved = jest.fn();
  const passenger = await renderHook(() =>
    usePassengerDebugAutoFill({
      cartId: cart.id,
      cart,
      paxId,
      currentPax,
      setFormData,
      // saved receives the service's answer, so the check below sees the stored passenger and not
      // the data sent.
      mutateCartPax: (update) =>
        void cartApi.updateCartPax(update, { params: { ...params, cartPaxId: paxId } }).then(saved),
    }),
  );
  await tapFiveTimes(passenger.result.current);
  await waitFor(() => expect(saved).toHaveBeenCalled());
  expect(saved.mock.lastCall?.[0]).toMatchObject({ firstName: "Adult2", lastName: "Tester" });
  expect(setFormData.mock.lastCall?.[0]).toMatchObject({ firstName: "Adult2", middleName: "" });

  const refetchCart = jest.fn(async () => {});
  const contact = await renderHook(() =>
    useBillingContactDebugAutoFill({
      refetchCart,
      // The hook learns from these two callbacks how the save ended.
      mutateCartCustomerAddress: (customerAddress, { onSuccess, onError }) =>
        void cartApi.updateCart({ customerAddress }, { params }).then(onSuccess, onError),
    }),
  );
  await tapFiveTimes(contact.result.current);
  await waitFor(() => expect(refetchCart).toHaveBeenCalled());
  expect((await cartApi.getCart({ params })).customerAddress).toMatchObject({ city: "Berlin" });
});
