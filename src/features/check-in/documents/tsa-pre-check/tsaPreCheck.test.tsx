/*
 * Runs the step and its modal together against scripted answers of the backend and checks what is
 * shown, where the flow leads and which records are written. prepareDocumentStep supplies the
 * shared tools: open starts the step with passengers and the answers to their writes, whenBack
 * waits for the modal to close, and takeWrites hands out the records that were sent.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { wait } from "@/common/wait";
import { createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { getOpenRoute } from "../../testing/openCheckInStep";
import { prepareDocumentStep, pressButton, typeInto } from "../testing/prepareDocumentStep";
import { AddTsaPreCheck } from "./AddTsaPreCheck";
import { TsaPreCheck } from "./TsaPreCheck";

// Jest lifts this call above the imports, so the modules loaded there already get the fixed token.
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

const KNOWN_TRAVELER = "Known Traveler Number (optional)";
const REDRESS = "Redress number (optional)";

const { open, takeWrites, whenBack } = prepareDocumentStep({
  name: "online-check-in>tsa-precheck",
  Step: TsaPreCheck,
  modals: { "online-check-in>add-tsa-pre-check": AddTsaPreCheck },
});

const passport = { documentType: "PASSPORT", documentNumber: "C1" } as const;
const visa = { documentType: "VISA", documentNumber: "V1" } as const;
const knownTraveler = { documentType: "KNOWN_TRAVELLER", documentNumber: "TT12345678" } as const;
const redress = { documentType: "REDRESS_NUMBER", documentNumber: "1234567" } as const;

const getSaveButton = () => screen.getByRole("button", { name: "Save" });

// The stored "12" is too short, so its error stands before anything is typed. "TT-123456" has nine
// characters but fails for the hyphen, and "123456" is one digit short.
test("a number is changed and another one emptied; all other documents stay", async () => {
  const ann = createDeliveryPax(1, {
    regulatoryDocuments: [redress, passport, { ...knownTraveler, documentNumber: "12" }, visa],
  });
  // The two kept documents come first in their old order, and the known traveler number is
  // appended behind them. The redress number is gone because its field was emptied.
  const saved = { ...ann, regulatoryDocuments: [passport, visa, knownTraveler] };
  // The first write fails and the second succeeds, so the same input has to survive one failure.
  await open([ann], { status: 500 }, { body: saved });
  await screen.findByText("1234567");
  await pressButton("Edit");
  await screen.findByText("Please enter 9 or 10 letters and digits.");

  await typeInto(KNOWN_TRAVELER, "TT-123456");
  await screen.findByText("Please enter 9 or 10 letters and digits.");
  await typeInto(KNOWN_TRAVELER, "tt12345678 ");
  await typeInto(REDRESS, "123456");
  await screen.findByText("Please enter exactly 7 digits.");
  expect(getSaveButton()).toBeDisabled();
  await typeInto(REDRESS, "");
  await pressButton("Save");
  await screen.findByText(/^Something went wrong/);
  // The field still holds lower case after the failed write, since only the record that is sent
  // gets upper case.
  expect(screen.getByDisplayValue("tt12345678")).toBeOnTheScreen();
  await act(() => wait(600));
  await pressButton("Save");

  await whenBack();
  await screen.findByText("TT12345678");
  expect(screen.queryByText("1234567")).toBeNull();
  // The failed attempt and its repetition carry the same complete record, not just the changed
  // documents.
  expect(await takeWrites()).toEqual([saved, saved]);
});

test("the step can be skipped, and nothing is saved where nothing was entered", async () => {
  await open([createDeliveryPax(1)]);
  await pressButton("Add number");
  await screen.findByText(KNOWN_TRAVELER);
  // Two empty fields are valid, so it is the lack of a change that keeps the button disabled.
  expect(getSaveButton()).toBeDisabled();
  await pressButton("Close");
  await pressButton("Skip");
  await waitFor(() => expect(getOpenRoute()?.name).toBe("online-check-in>dangerous-goods"));
});

// Only the first passenger gets a card, yet the unselected one's redress number makes the button
// say "Continue".
test("a number of somebody who stays at home counts, too", async () => {
  const una = createDeliveryPax(2, { selected: false, regulatoryDocuments: [redress] });
  await open([createDeliveryPax(1), una]);
  await screen.findByRole("button", { name: "Add number" });
  expect(screen.getByRole("button", { name: "Continue" })).toBeEnabled();
});
