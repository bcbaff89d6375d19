import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { wait } from "@/common/wait";
import { i18n, languageReady } from "@/i18n/i18n";
import { loadReferenceTexts } from "@/i18n/loadTexts";
import type { DeliveryPax } from "@/services/backend/delivery/paxRecords";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createDelivery, createDeliveryPax } from "@/services/backend/testing/createDelivery";
import { showNotice } from "@/services/platform/notice";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { getOpenRoute, openCheckInStep } from "../testing/openCheckInStep";
import { AddPersonalDataModal } from "./AddPersonalDataModal";
import { PersonalData } from "./PersonalData";

jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));
jest.mock("@/services/platform/notice", () => ({ showNotice: jest.fn() }));

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectSandbox();
  await loadReferenceTexts();
});
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  await sandbox.takeRequests();
});

const contact = { contactEmailAddress: "ann@sample.example", contactPhoneNumber: "+49 301234567" };
const ann = createDeliveryPax(1);
const ben = createDeliveryPax(2, { firstName: "Ben", nationality: "NOR", ...contact });
const infant = createDeliveryPax(3, { firstName: "Ida", paxTypeId: "INFANT" });
const unselected = createDeliveryPax(4, { firstName: "Una", selected: false });

const path = "/services/deliveries";
type Answer = Parameters<typeof sandbox.scriptAnswers>[0];

const open = async (pax: DeliveryPax[], ...answers: Answer[]) => {
  const body = createDelivery({ pax });
  await sandbox.scriptAnswers(...answers, { path, method: "GET", body });
  await openCheckInStep({
    steps: { "online-check-in>personal-data": PersonalData },
    modals: { "add-personal-data": AddPersonalDataModal },
    deliveryId: body.id,
  });
};

const findButton = (name: string) => screen.findByRole("button", { name });
const press = async (name: string) => fireEvent.press(await findButton(name));
const getField = (name: string) =>
  screen.getByTestId(generateTestID(["add_personal_data", `${name}_input`, "field"]) ?? "");
const type = (name: string, text: string) => fireEvent.changeText(getField(name), text);

const takeWrites = async () =>
  (await sandbox.takeRequests()).filter(({ method }) => method === "PATCH").map(({ body }) => body);

test("everybody's data lead on, and an infant needs none", async () => {
  await open([ben, infant, unselected]);
  await screen.findByLabelText("Email address - ann@sample.example");
  expect(screen.getByText("Ida Sample")).toBeOnTheScreen();
  expect(screen.queryByText("Una Sample")).toBeNull();
  expect(screen.getAllByRole("button", { name: "Edit" })).toHaveLength(1);
  expect(screen.queryByRole("button", { name: "Add personal data" })).toBeNull();

  await press("Continue");
  await waitFor(() => expect(getOpenRoute()?.name).toBe("online-check-in>dangerous-goods"));
});

test("what can't be loaded can be asked for again", async () => {
  await open([ben], { path, method: "GET", status: 500, times: 1 });
  await findButton("Try again");
  expect(screen.queryByRole("button", { name: "Continue" })).toBeNull();
  await press("Try again");
  await screen.findByText("Ben Sample");
});

test("a form keeps what was entered until it could be saved", async () => {
  const saved = { ...ann, contactEmailAddress: "a@b.example", contactPhoneNumber: "+49301234567" };
  await open(
    [ann],
    { path, method: "PATCH", status: 500, times: 2 },
    { path, method: "PATCH", body: saved },
  );
  expect(await findButton("Continue")).toBeDisabled();
  await press("Add personal data");
  expect(screen.queryByText("Use contact details for all passengers")).toBeNull();

  await type("email", "a@b.e");
  await screen.findByText("Enter the email address in a valid format");
  await type("email", "a@b.example ");
  await type("phone_number", "030 1234567");
  expect(getField("phone_number").props.value).toBe("+49301234567");
  await waitFor(async () => expect(await findButton("Done")).toBeEnabled());

  await press("Done");
  await screen.findByText(/we aren't able to save the passenger details/);
  expect(showNotice).not.toHaveBeenCalled();
  await act(() => wait(600));
  await press("Done");
  await waitFor(() => expect(showNotice).toHaveBeenCalledTimes(1));
  expect(showNotice).toHaveBeenCalledWith({
    title: "Saving failed",
    message: "Your details could not be saved again. Please try again later.",
  });
  expect(getField("email").props.value).toBe("a@b.example ");
  await act(() => wait(600));
  await press("Done");

  await waitFor(() => expect(getOpenRoute()?.name).toBe("online-check-in>personal-data"));
  expect(await findButton("Continue")).toBeEnabled();
  expect(await takeWrites()).toEqual([saved, saved, saved]);
});

test("contact data can count for everybody who flies, countries never", async () => {
  const asked: DeliveryPax = {
    ...ann,
    ...contact,
    nationality: "DEU",
    contactEmailAddress: "new@sample.example",
  };
  await open([asked, ben, infant, unselected], { path, method: "PATCH", body: [] });
  await fireEvent.press((await screen.findAllByRole("button", { name: "Edit" }))[0] as never);
  await fireEvent(
    screen.getByLabelText("Use contact details for all passengers (optional)"),
    "valueChange",
    true,
  );
  await press("Done");

  const newContact = {
    contactEmailAddress: "new@sample.example",
    contactPhoneNumber: "+49 301234567",
  };
  await waitFor(() => expect(getOpenRoute()?.name).toBe("online-check-in>personal-data"));
  expect(await takeWrites()).toEqual([
    [{ ...asked, ...newContact }, { ...ben, ...newContact }, infant, unselected],
  ]);
});

const withoutCountries = { path: "/services/countries", status: 500 };

test("countries that are known stay without the list of countries", async () => {
  const known: DeliveryPax = { ...ann, nationality: "SWE", countryOfResidence: "DEU" };
  await open([known], withoutCountries, { path, method: "PATCH", body: known });
  await press("Add personal data");
  await type("email", "ann@sample.example");
  await type("phone_number", "+49 (0)30/123 45-67");
  await waitFor(async () => expect(await findButton("Done")).toBeEnabled());
  await press("Done");
  await waitFor(() => expect(getOpenRoute()?.name).toBe("online-check-in>personal-data"));
  expect(await takeWrites()).toEqual([
    { ...known, ...contact, contactPhoneNumber: "+49301234567" },
  ]);
});

test("whoever owes a country learns that the list is missing, and can ask for it again", async () => {
  const owing: DeliveryPax = {
    ...ann,
    ...contact,
    missingAcceptanceCriteria: [
      { criteriaType: "NATIONALITY", criteriaSubtype: "NO_SUBTYPE", mandatory: true },
    ],
  };
  const saved = { ...owing, nationality: "ALB" };
  await open([owing], withoutCountries);
  await press("Add personal data");
  await screen.findByText(/^The list of countries could not be loaded/);
  expect(await findButton("Done")).toBeDisabled();

  await sandbox.scriptAnswers({ path, method: "PATCH", body: saved });
  await fireEvent.press(screen.getByRole("button", { name: /Nationality/ }));
  await waitFor(() => expect(screen.queryByText(/^The list of countries/)).toBeNull());
  await act(() => wait(600));
  await fireEvent.press(screen.getByRole("button", { name: /Nationality/ }));
  await fireEvent.press(await screen.findByText("Albania"));
  await press("Done");
  await waitFor(() => expect(getOpenRoute()?.name).toBe("online-check-in>personal-data"));
  expect(await takeWrites()).toEqual([saved]);
});
