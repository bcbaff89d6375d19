import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { wait } from "@/common/wait";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { getOpenRoute } from "../../testing/openCheckInStep";
import { prepareDocumentStep, pressButton, typeInto } from "../testing/prepareDocumentStep";
import { AddEmergencyContactNavigation } from "./AddEmergencyContactNavigation";
import { EmergencyContact } from "./EmergencyContact";

jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

const FAILURE = /^Something went wrong/;

const { open, release, takeWrites, whenBack } = prepareDocumentStep({
  name: "online-check-in>emergency-contact",
  Step: EmergencyContact,
  modals: { "online-check-in>add-emergency-contact-navigation": AddEmergencyContactNavigation },
});

const asked: Partial<DeliveryPax> = {
  missingAcceptanceCriteria: [
    { criteriaType: "EMERGENCYCONTACT", criteriaSubtype: "NO_SUBTYPE", mandatory: false },
  ],
};
const contact = {
  firstName: "Kim",
  lastName: "Sample",
  phoneNumber: "004930123456",
  declined: false,
  countryCode: "USA",
};
const ann = createDeliveryPax(1, asked);
const ben = createDeliveryPax(2, { firstName: "Ben", ...asked });
const cat = createDeliveryPax(3, { firstName: "Cat" });
const ida = createDeliveryPax(4, { firstName: "Ida", paxTypeId: "INFANT", ...asked });
const una = createDeliveryPax(5, { firstName: "Una", selected: false, ...asked });

const getSaveButton = () => screen.getByRole("button", { name: "Save" });

test("one contact is given to everybody who needs one", async () => {
  const saved = [ann, ben].map((passenger) => ({ ...passenger, emergencyContact: contact }));
  await open([ann, ben, cat, ida, una], { body: saved });
  await screen.findByText("This passenger does not need an emergency contact.");
  await screen.findByText("Infants do not need an emergency contact of their own.");
  expect(screen.queryByText("Una Sample")).toBeNull();
  expect(screen.getByRole("button", { name: "Continue" })).toBeDisabled();

  await pressButton("Add emergency contact", 1);
  await pressButton("Yes, add a contact");
  await screen.findByText("Ben Sample");
  expect(screen.queryByRole("button", { name: "Delete emergency contact" })).toBeNull();
  await typeInto("First name", "Kim");
  await typeInto("Last name", "Sample");
  for (const wrong of ["12345", "12345678901234567", "0049 CALL KIM"]) {
    await typeInto("Phone number", wrong);
    await screen.findByText("Please enter a phone number of 6 to 16 digits.");
    expect(getSaveButton()).toBeDisabled();
  }
  await typeInto("Phone number", "");
  expect(screen.queryByText("Please enter a phone number of 6 to 16 digits.")).toBeNull();
  await typeInto("Phone number", "+49 30 123456");
  // The plus stays while the number is typed: a field that changes its text loses the cursor.
  await screen.findByDisplayValue("+4930123456");
  await typeInto("Phone number", "0049 (0)30/12-34 56 ");
  await fireEvent(
    screen.getByLabelText("Use this contact for all passengers (optional)"),
    "valueChange",
    true,
  );
  await pressButton("Save");

  await whenBack();
  expect(await screen.findAllByText("Kim Sample, 004930123456")).toHaveLength(2);
  expect(await takeWrites()).toEqual([[...saved, cat, ida, una]]);
  await pressButton("Continue");
  await waitFor(() => expect(getOpenRoute()?.name).toBe("online-check-in>dangerous-goods"));
});

test("a contact can be deleted and is needed again; a failure keeps the form", async () => {
  await open([{ ...ann, emergencyContact: contact }], { status: 500 }, { body: ann });
  await screen.findByText("Kim Sample, 004930123456");
  await pressButton("Edit");
  await pressButton("Yes, add a contact");
  await screen.findByDisplayValue("004930123456");
  await pressButton("Delete emergency contact");
  await screen.findByText(FAILURE);
  expect(screen.getByDisplayValue("Kim")).toBeOnTheScreen();
  await act(() => wait(600));
  await pressButton("Delete emergency contact");

  await whenBack();
  await screen.findByRole("button", { name: "Add emergency contact" });
  expect(screen.getByRole("button", { name: "Continue" })).toBeDisabled();
  expect(await takeWrites()).toEqual([ann, ann]);
});

test("while something is saved, nothing else can be", async () => {
  const stored = { ...ann, emergencyContact: contact };
  await open([stored], { body: stored, hold: true });
  await pressButton("Edit");
  await pressButton("Yes, add a contact");
  await screen.findByDisplayValue("004930123456");
  await pressButton("Save");
  await waitFor(() =>
    expect(screen.getByRole("button", { name: "Delete emergency contact" })).toBeDisabled(),
  );
  await release();
  await whenBack();
});

test('a "no" takes the place of a contact, unless it can\'t be saved', async () => {
  const saved = { ...ann, emergencyContact: { declined: true } };
  await open([{ ...ann, emergencyContact: contact }], { status: 500 }, { body: saved });
  await pressButton("Edit");
  await pressButton("No, continue without a contact");
  await screen.findByText(FAILURE);
  await act(() => wait(600));
  await pressButton("No, continue without a contact");

  await whenBack();
  await screen.findByText("No emergency contact given");
  expect(screen.getByRole("button", { name: "Continue" })).toBeEnabled();
  expect(await takeWrites()).toEqual([saved, saved]);
});
