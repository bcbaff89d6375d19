/*
 * Feeds links to `useDeepLinking` as the system would, one at the launch and the others through
 * the listener, and reads from the mocked handler which of them were carried out. The steps build
 * on each other, so their order matters.
 */
import { act, renderHook } from "@testing-library/react-native";
import { Linking } from "react-native";
import { handleDeepLink } from "./handleDeepLink";
import { useDeepLinking } from "./useDeepLinking";

jest.mock("./handleDeepLink", () => ({
  ...jest.requireActual("./handleDeepLink"),
  handleDeepLink: jest.fn(async () => true),
}));

const link = (bookingRef: string) =>
  `skarvo://addBooking?bookingRef=${bookingRef}&lastName=Da+Costa&deptDate=2030-01-02`;

/**
 * A timer fires only after the promise callbacks already queued, so the hook has dealt with the
 * links by then.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 0)));

const handled = () =>
  jest.mocked(handleDeepLink).mock.calls.map(([{ booking }]) => booking.bookingRef);

/** One start of the app, as the links of a process belong together. */
test("a link is carried out once, and again only after nobody has answered", async () => {
  // Replaced by the hook's own listener as soon as it subscribes.
  let deliver = (_event: { url: string }) => {};
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue(link("A"));
  jest.spyOn(Linking, "addEventListener").mockImplementation((_type, listener) => {
    deliver = listener as typeof deliver;
    return { remove: () => {} } as ReturnType<typeof Linking.addEventListener>;
  });
  await renderHook(useDeepLinking);
  await settle();
  // A repeats the launch link and the second B repeats the first, so neither counts again.
  for (const name of ["A", "B", "B"]) deliver({ url: link(name) });
  await settle();
  expect(handled()).toEqual(["A", "B"]);
  expect(handleDeepLink).toHaveBeenCalledWith(
    { booking: { bookingRef: "A", lastName: "Da Costa", deptDate: "2030-01-02" } },
    "add_booking",
  );

  const ignored = [
    "no link",
    "skarvo://search?origin=FRA",
    link("C").replace("addBooking", "AddBooking"),
    link("C").replace("Da+Costa", ""),
    link("C").replace("Da+Costa", "+"),
    link("C").replace("deptDate", "deptdate"),
  ];
  // A comes through once more because B was carried out in between.
  for (const url of [...ignored, link("A")]) deliver({ url });
  await settle();
  expect(handled()).toEqual(["A", "B", "A"]);

  // The first D gets no answer, so the second is tried; that one succeeds, and the third is
  // dropped.
  jest.mocked(handleDeepLink).mockResolvedValueOnce(false);
  for (const name of ["D", "D", "D"]) {
    deliver({ url: link(name) });
    await settle();
  }
  expect(handled()).toEqual(["A", "B", "A", "D", "D"]);
});
