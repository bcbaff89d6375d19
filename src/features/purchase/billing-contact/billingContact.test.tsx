import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import { cartApi } from "@/services/backend/cart/cartApi";
import type { CreateCart } from "@/services/backend/cart/requestRecords";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { customerAddress } from "@/services/backend/testing/createCart";
import { logger } from "@/services/platform/logging";
import { generateTestID } from "@/ui/design-system/testIdentifiers";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { chooseFare } from "../testing/chooseFare";
import { openPurchaseStep } from "../testing/openPurchaseStep";
// Loaded now, the screens open without a wait.
import "./AddBillingContactModal";
import "./BillingContactScreen";

jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));

const path = "/services/carts";
const lines: string[] = [];

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  await languageReady;
  await i18n.changeLanguage("en-GB");
  sandbox = await connectSandbox();
  logger.subscribe({ id: "test", severity: 1, callback: (...line) => lines.push(line.join(" ")) });
});
afterEach(async () => {
  await cleanup();
  queryClient.clear();
  await sandbox.scriptAnswers();
});

/** A contact of somebody who doesn't fly, with all that a contact can lack. */
const payer: CreateCart["customerAddress"] = {
  ...customerAddress,
  firstName: "Pat",
  middleName: "Kim Lee",
  company: "Sample Ltd",
  addressLine2: "Door 3",
  federalState: "Ohio",
  countryId: "US",
  mobilePhone: "+1 555 0100",
};

const open = async (contact?: CreateCart["customerAddress"], firstName = "Ada") => {
  const items = [{ itemType: "CartFlightItem", productId: chooseFare().id }];
  const cart = await cartApi.createCart({
    ...{ agencyId: "46897", currencyId: "EUR", localeId: "en-GB", customerAddress: contact },
    pax: [{ paxTypeId: "ADULT", firstName, lastName: "Berg", items }],
  });
  await openPurchaseStep(StackScreen.FlightBookBillingContact, cart);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await press(/^(Add billing contact details|Edit)$/);
  await findElement("subline");
  await sandbox.takeRequests();
};

const findElement = (part: string) =>
  screen.findByTestId(generateTestID(`add_billing_contact_${part}`) ?? "", {
    includeHiddenElements: true,
  });
const findField = (part: string) => findElement(`${part}_field`);
const type = async (part: string, text: string) =>
  fireEvent.changeText(await findField(part), text);
const choosePerson = async (position: number) =>
  fireEvent(await findElement("billing_person_selection_picker"), "select", {
    nativeEvent: { position },
  });
const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole("button", { name }));
const findDone = () => screen.findByRole("button", { name: "Done" });
const save = async () => {
  await waitFor(async () => expect(await findDone()).toBeEnabled());
  await press("Done");
};
const takeSaves = async () =>
  (await sandbox.takeRequests()).filter(({ method }) => method === "PATCH").map(({ body }) => body);
const waitOutDoubleTap = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 550)));

test("a new payer keeps nothing of the old one that the form no longer has", async () => {
  await open(payer);
  expect((await findField("contact_details_given_names")).props.value).toBe("Pat Kim Lee");

  await type("contact_details_company", "");
  await type("billing_address_state", "");
  await choosePerson(1);
  expect(screen.queryByText("Company (optional)")).toBeNull();
  await save();

  await screen.findByText("Ada Berg");
  expect(screen.getByText("1 Main Street, 10115, Berlin\nUnited States")).toBeOnTheScreen();
  expect(screen.getByRole("button", { name: "Continue" })).toBeEnabled();
  const { middleName, company, federalState, ...kept } = payer ?? {};
  expect(await takeSaves()).toEqual([
    {
      customerAddress: {
        ...kept,
        firstName: "Ada",
        ...{ middleName: null, company: null, federalState: null },
      },
    },
  ]);
});

test.each(["Anna Maria Magdalena Josefine", "Jo  Ann"])(
  "%s can pay as well as fly",
  async (firstName) => {
    await open(payer, firstName);
    await choosePerson(1);
    await type("billing_address_postal_code", "SW1A 1AA");
    await save();
    await screen.findByText(/SW1A 1AA/);
    expect(await takeSaves()).toMatchObject([{ customerAddress: { firstName, middleName: null } }]);
  },
);

test("whoever only pays can have the same long names, and a postal code with letters", async () => {
  await open(payer);
  await type("contact_details_given_names", "Anna Maria Magdalena Josefine Sofie");
  await screen.findByText("Please enter no more than 29 characters.");
  expect(await findDone()).toBeDisabled();
  await type("contact_details_given_names", "Anna Maria Magdalena Josefine");
  await type("contact_details_phone_number", "(0151) 234/56.789");
  expect((await findField("billing_address_postal_code")).props.keyboardType).toBeUndefined();
  await save();
  await screen.findByText(/Anna Maria Magdalena Josefine/);
  expect(screen.getByText(/\+4915123456789$/)).toBeOnTheScreen();
});

test("what can't be saved is said, stays, and is told to nobody else", async () => {
  await open(customerAddress);
  await sandbox.scriptAnswers({ path, method: "PATCH", status: 409, times: 1 });
  await type("contact_details_email", "ada.new@sample.example ");
  await save();
  await screen.findByText(i18n.t("errorMessages:something_went_wrong_body_default"));
  expect(lines.join("\n")).not.toMatch(/Ada|Berg|sample\.example/);
  await waitOutDoubleTap();
  await save();

  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.name).toBe(StackScreen.FlightBookBillingContact),
  );
  const change = { customerAddress: { ...customerAddress, email: "ada.new@sample.example" } };
  expect(await takeSaves()).toEqual([change, change]);
  // The step wants a phone number, too.
  await screen.findByRole("button", { name: "Add billing contact details" });
  expect(screen.getByRole("button", { name: "Continue" })).toBeDisabled();
});

test("says what is wrong with the names at once, and with the rest when it is left", async () => {
  await open(payer);
  // The hints come from the content service, which has not answered.
  expect(screen.queryByText(/hint$/i)).toBeNull();
  await type("contact_details_given_names", "Jo  Ann");
  await screen.findByText("Please separate the names by single spaces.");
  expect(await findDone()).toBeDisabled();
  await type("contact_details_given_names", "Jo Ann");
  await waitFor(async () => expect(await findDone()).toBeEnabled());

  await type("contact_details_email", "jo@");
  await waitFor(async () => expect(await findDone()).toBeDisabled());
  await fireEvent(await findField("contact_details_email"), "blur", { nativeEvent: {} });
  await screen.findByText("Please enter valid email address");

  await choosePerson(2);
  expect((await findField("contact_details_given_names")).props.value).toBe("");
  expect((await findField("contact_details_company")).props.value).toBe("Sample Ltd");
});
