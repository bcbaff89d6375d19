/*
 * Runs the destination step and its modal against prepared service answers and checks what the
 * user sees and what is written. `prepareDocumentStep` supplies the tools: `open` starts the step
 * with passengers and a queue of answers, `takeWrites` returns the bodies that were sent, and
 * `whenBack` waits for the return to the step. The tests cover replacing an address, sharing it,
 * being in transit, late answers and whether the step lets the user continue. A table test checks
 * the one-line address texts without rendering.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { wait } from "@/common/wait";
import { i18n } from "@/i18n/i18n";
import type { DeliveryPax, RegulatoryAddress } from "@/services/backend/delivery/paxRecords";
import { createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { showNotice } from "@/services/platform/notice";
import { getOpenRoute } from "../../testing/openCheckInStep";
import { prepareDocumentStep, pressButton, typeInto } from "../testing/prepareDocumentStep";
import { getDestinationValue } from "./getDestinationValue";
import { OnlineCheckInDestinationNavigation } from "./OnlineCheckInDestinationNavigation";
import { RegulatoryAddress as RegulatoryAddressStep } from "./RegulatoryAddress";

// Gives the requests a token without a real login.
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));
// Replaced by a mock so the tests can tell a notice from a message on the page.
jest.mock("@/services/platform/notice", () => ({ showNotice: jest.fn() }));

const { open, takeWrites, whenBack } = prepareDocumentStep({
  name: "online-check-in>regulatory-address",
  Step: RegulatoryAddressStep,
  modals: { "online-check-in>destination": OnlineCheckInDestinationNavigation },
});

const residence: RegulatoryAddress = {
  objectType: "RegulatoryAddressResidence",
  addressLine: "1 Ocean Drive",
  city: "Miami",
  countryCode: "USA",
  stateCode: "FL",
  zipCode: "33139",
};
const cruise: RegulatoryAddress = {
  objectType: "RegulatoryAddressCruise",
  cruiseName: "MS Aurora",
  city: "Miami",
  countryCode: "USA",
  stateCode: "FL",
};
/**
 * Ann and Ben are used as selected passengers.
 */
const ann = createDeliveryPax(1);
const ben = createDeliveryPax(2, { firstName: "Ben" });
/**
 * Not selected: she must neither be listed nor receive a shared address.
 */
const una = createDeliveryPax(3, { firstName: "Una", selected: false });

// Covers a missing address and the three kinds with fields. The cruise with an empty city shows
// that an empty part is dropped together with its comma.
test.each<[string, RegulatoryAddress | undefined]>([
  ["", undefined],
  ["1 Ocean Drive, Miami, Florida, 33139", residence],
  ["MS Aurora, Florida", { ...cruise, city: "" }],
  [
    "Route 66, Illinois, 60601",
    {
      objectType: "RegulatoryAddressCar",
      itineraryPlanned: "Route 66",
      stateCode: "IL",
      zipCode: "60601",
    },
  ],
])("an address reads %p", (text, address) => {
  expect(getDestinationValue(i18n.t, address)).toBe(text);
});

test("an address of another type is replaced, once the form is complete and the service takes it", async () => {
  // The address on file is a cruise, so nothing of it may be left in the residence that gets
  // written.
  const saved = { ...ann, regulatoryAddress: residence };
  // The answers are used in order: two failures, then a success, for the three presses on save
  // below.
  await open(
    [{ ...ann, regulatoryAddress: cruise }],
    { status: 500 },
    { status: 500 },
    { body: saved },
  );
  await screen.findByText("MS Aurora, Miami, Florida");
  await pressButton("Edit");
  await pressButton("At a hotel or private address");
  await screen.findByText("Where will you spend your first night?");
  // One passenger is travelling, so there is nobody to share the address with and the switch is
  // absent.
  expect(screen.queryByText("Use this destination for all passengers")).toBeNull();

  await typeInto("Street and number", "1 Ocean Drive");
  await typeInto("City", "Miami");
  // Four digits are one too few, which brings up the error and keeps the button disabled.
  await typeInto("Zip code", "3313");
  await screen.findByText("Please enter a zip code of five digits.");
  await fireEvent.press(screen.getByLabelText(/\bState\b/));
  await fireEvent.press(await screen.findByText("Florida"));
  // The state is now chosen and no field is empty, so the short zip code alone still blocks
  // saving.
  expect(screen.getByRole("button", { name: "Save" })).toBeDisabled();
  await typeInto("Zip code", "33139");
  await waitFor(() => expect(screen.getByRole("button", { name: "Save" })).toBeEnabled());

  await pressButton("Save");
  await screen.findByText("There was a problem saving your stay details. Please try again.");
  // The first failure is told on the page. A notice is expected only when saving fails again.
  expect(showNotice).not.toHaveBeenCalled();
  await act(() => wait(600));
  await pressButton("Save");
  await waitFor(() =>
    expect(showNotice).toHaveBeenCalledWith(
      expect.objectContaining({
        message: "Your stay details could not be saved again. Please try again later.",
      }),
    ),
  );
  await act(() => wait(600));
  await pressButton("Save");
  await whenBack();
  await screen.findByText("1 Ocean Drive, Miami, Florida, 33139");
  // Each of the three attempts sent the same complete passenger, so the failures lost nothing that
  // was typed.
  expect(await takeWrites()).toEqual([saved, saved, saved]);
});

test("an address on file can be given to everybody who flies", async () => {
  await open([{ ...ann, regulatoryAddress: cruise }, ben, una], { body: [] });
  await screen.findByText("Ben Sample");
  expect(screen.queryByText("Una Sample")).toBeNull();
  await pressButton("Edit");
  await pressButton("On a cruise ship");
  // The address on file is of the kind that was picked, so the form starts filled in.
  await screen.findByDisplayValue("MS Aurora");

  // One character over the limit of 30; the next entry has exactly 30 and is accepted.
  await typeInto("Port of departure", "x".repeat(31));
  await screen.findByText("City name cannot exceed 30 characters");
  expect(screen.getByRole("button", { name: "Save" })).toBeDisabled();
  await typeInto("Port of departure", "x".repeat(30));
  await fireEvent(
    screen.getByLabelText("Use this destination for all passengers (optional)"),
    "valueChange",
    true,
  );
  await pressButton("Save");
  await whenBack();
  const regulatoryAddress = { ...cruise, city: "x".repeat(30) };
  // A single write carries the whole list. Ann and Ben get the new address, and Una is sent along
  // unchanged.
  expect(await takeWrites()).toEqual([
    [{ ...ann, regulatoryAddress }, { ...ben, regulatoryAddress }, una],
  ]);
});

test("being in transit is saved at once; a failure stays on the screen", async () => {
  // This kind of address consists of its type alone, with no country or state.
  const regulatoryAddress = { objectType: "RegulatoryAddressTransit" } as const;
  const saved = { ...ann, regulatoryAddress };
  // The first attempt fails and the second succeeds, so the choice has to be pressed twice.
  await open([{ ...ann, regulatoryAddress: residence }], { status: 500 }, { body: saved });
  await pressButton("Edit");
  await pressButton("I am only in transit");
  // The message appears on the screen with the choices, which stays open so that the user can try
  // again.
  await screen.findByText("There was a problem saving your stay details. Please try again.");
  await act(() => wait(600));
  await pressButton("I am only in transit");
  await whenBack();
  await screen.findByText("In transit to a destination outside the USA");
  expect(await takeWrites()).toEqual([saved, saved]);
});

test("a late answer about the transit leaves a form that was opened meanwhile", async () => {
  // The delay of 1500 ms leaves time to open another form before the answer arrives.
  await open([ann], { delayMs: 1500, body: ann });
  await pressButton("Add destination");
  await pressButton("I am only in transit");
  await pressButton("On a cruise ship");
  // Waits 100 ms longer than the delay, so the answer is in before typing starts. Had it closed
  // the modal, the ship's name could not be entered.
  await act(() => wait(1600));
  await typeInto("Name of the ship", "MS Aurora");
  expect(screen.getByDisplayValue("MS Aurora")).toBeOnTheScreen();
});

/**
 * Meant to be spread over a passenger, to mark the destination address as missing, either
 * mandatory or not.
 */
const missingAddress = (mandatory: boolean): Partial<DeliveryPax> => ({
  missingAcceptanceCriteria: [
    { criteriaType: "ADDRESS", criteriaSubtype: "DESTINATION", mandatory },
  ],
});

test("whoever needs an address holds the others back until there is one", async () => {
  const regulatoryAddress = { objectType: "RegulatoryAddressTransit" } as const;
  const owing = { ...ben, ...missingAddress(true) };
  // Ben and Una both lack a mandatory address. The answer is built from `ben`, not `owing`, so it
  // no longer carries the missing criterion.
  await open([ann, owing, { ...una, ...missingAddress(true) }], {
    body: { ...ben, regulatoryAddress },
  });
  await screen.findByText("Ben Sample");
  expect(screen.getByRole("button", { name: "Continue" })).toBeDisabled();

  // Index 1 picks the second button of that name, which is Ben's; Ann's comes first.
  await pressButton("Add destination", 1);
  await pressButton("I am only in transit");
  await whenBack();
  // Una still lacks her address, but she isn't selected and so doesn't hold the step back.
  await waitFor(() => expect(screen.getByRole("button", { name: "Continue" })).toBeEnabled());
});

test("an address that isn't mandatory can be left out", async () => {
  await open([{ ...ann, ...missingAddress(false) }, ben]);
  await screen.findByText("Ann Sample");
  await pressButton("Continue");
  // The step after this one opens although Ann's address is still missing.
  await waitFor(() => expect(getOpenRoute()?.name).toBe("online-check-in>dangerous-goods"));
});
