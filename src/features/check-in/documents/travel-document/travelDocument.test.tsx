/*
 * Plays the travel-document step with its modal: typing, deleting and saving a scan, each through
 * real navigation and with prepared answers of the service. Every test opens the step with its own
 * passengers, acts on the screen and then compares the recorded writes with the whole expected
 * passenger, which also shows that other documents were left alone. Confirmation tests skip the
 * camera and open the screen with a ready scan.
 */
import { CommonActions } from "@react-navigation/native";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { wait } from "@/common/wait";
import type { DeliveryPax, RegulatoryDocument } from "@/services/backend/delivery/paxRecords";
import { createDeliveryPax } from "@/services/backend/testing/createDelivery";
import type { ScannedPassport } from "@/services/platform/passportCamera";
import { navigationRef } from "@/ui/navigation/navigationRef";
import { getOpenRoute } from "../../testing/openCheckInStep";
import { prepareDocumentStep, pressButton } from "../testing/prepareDocumentStep";
import { OnlineCheckInAddTravelDocumentNavigation } from "./OnlineCheckInAddTravelDocumentNavigation";
import { TravelDocument } from "./TravelDocument";
// Opened at first use, these would take longer to load than a test waits.
import "./AddTravelDocumentManualScreen";
import "./PassportScanConfirmation";

// Gives a fixed token at once, so the real way of getting one isn't run.
jest.mock("@/services/backend/guest-account/getValidAccessToken", () => ({
  getValidAccessToken: async () => "guest-token",
}));
// The picker is native and has nothing to draw with under Jest. The __esModule flag makes a
// default import find the function under default.
jest.mock("@react-native-community/datetimepicker", () => ({
  __esModule: true,
  default: () => null,
}));
/**
 * The prefix "mock" is needed: jest.mock calls are hoisted above the declarations, and Jest lets
 * their factories refer to outer variables only with such a name. The hook reads it when called,
 * by which time it is set.
 */
const mockShowActionSheet = jest.fn();
jest.mock("@/services/platform/actionSheet", () => ({
  ...jest.requireActual("@/services/platform/actionSheet"),
  useActionSheet: () => mockShowActionSheet,
}));

const { open, takeWrites, whenBack } = prepareDocumentStep({
  name: "online-check-in>travel-document",
  Step: TravelDocument,
  modals: {
    "online-check-in>add-travel-document": OnlineCheckInAddTravelDocumentNavigation,
  },
});

const passport: RegulatoryDocument = {
  documentType: "PASSPORT",
  documentNumber: "C01X00T47",
  firstName: "Ann",
  lastName: "Sample",
  issuingCountryCode: "DEU",
  expiryDate: "2001-02-03",
};
const visa: RegulatoryDocument = { documentType: "VISA", documentNumber: "V1" };
/**
 * Differs from the first passport by its number alone, so that number tells which of the two was
 * kept.
 */
const secondPassport: RegulatoryDocument = { ...passport, documentNumber: "NW8R26L04" };
const person = { gender: "FEMALE", dateOfBirth: "1990-02-03", nationality: "DEU" } as const;
/**
 * Marks a passport as mandatory and missing, which is what makes Continue start out disabled. The
 * satisfies check keeps the literal types that the spread into a passenger needs.
 */
const owed = {
  missingAcceptanceCriteria: [
    { criteriaType: "DOCUMENT", criteriaSubtype: "PASSPORT", mandatory: true },
  ],
} satisfies Partial<DeliveryPax>;

const getContinueButton = () => screen.getByRole("button", { name: "Continue" });

test("only those who owe a passport keep the others from going on", async () => {
  const done = createDeliveryPax(1, { ...person, regulatoryDocuments: [passport] });
  const free = createDeliveryPax(2, { firstName: "Ben" });
  const unselected = createDeliveryPax(3, { firstName: "Una", selected: false, ...owed });
  await open([done, free, unselected]);
  await screen.findByText("C01X00T47");
  // Twice, because the one passport shown has DEU both as nationality and as issuing country.
  expect(await screen.findAllByText("Germany")).toHaveLength(2);
  expect(screen.getByText("Ben Sample")).toBeOnTheScreen();
  expect(screen.queryByText("Una Sample")).toBeNull();
  await pressButton("Continue");
  await waitFor(() => expect(getOpenRoute()?.name).toBe("online-check-in>dangerous-goods"));
});

test("a passport is corrected once the service takes it; all other documents stay", async () => {
  // The passport to change stands between a visa and a second passport, so a wrong place or a
  // replacement of both would show in the write.
  const ann = createDeliveryPax(1, {
    ...person,
    regulatoryDocuments: [visa, { ...passport, id: "old" }, secondPassport],
  });
  // The stored ID "old" is gone, as the form writes a new entry. "Ann Mary Lou " has become the
  // first name "Ann" and the middle name "Mary Lou", without the space at the end.
  const changed = {
    ...ann,
    regulatoryDocuments: [
      visa,
      {
        ...passport,
        firstName: "Ann",
        middleName: "Mary Lou",
        dateOfBirth: "1990-02-03",
        scanned: false,
      },
      secondPassport,
    ],
  };
  // The first write is answered with a failure and the second with the changed passenger, so one
  // test covers both the error and the repeated save.
  await open([ann], { status: 500 }, { body: changed });
  await pressButton("Edit");
  // Spaces alone are trimmed to nothing and count as an empty field.
  await fireEvent.changeText(await screen.findByDisplayValue("Ann"), "   ");
  await waitFor(() => expect(screen.getByRole("button", { name: "Done" })).toBeDisabled());

  await fireEvent.changeText(screen.getByDisplayValue("   "), "Ann Mary Lou ");
  await act(() => wait(600));
  await pressButton("Done");
  await screen.findByText(/^Something went wrong/);
  // A failed save leaves the form open with the text just as it was typed, including the last
  // space.
  expect(screen.getByDisplayValue("Ann Mary Lou ")).toBeOnTheScreen();
  await act(() => wait(600));
  await pressButton("Done");
  await whenBack();
  expect(await takeWrites()).toEqual([changed, changed]);
});

test("what is on file and can't be saved says so at its field", async () => {
  // The hyphen breaks the rule for names. The message appears without a touch of the field,
  // because stored texts are validated when the form opens.
  const onFile = { ...passport, lastName: "Sample-Holm" };
  await open([createDeliveryPax(1, { ...person, regulatoryDocuments: [onFile] })]);
  await pressButton("Edit");
  await screen.findByText(FORBIDDEN);
  expect(screen.getByRole("button", { name: "Done" })).toBeDisabled();
  await fireEvent.changeText(screen.getByDisplayValue("Sample-Holm"), "Sample Holm");
  await waitFor(() => expect(screen.queryByText(FORBIDDEN)).toBeNull());
  expect(screen.getByRole("button", { name: "Done" })).toBeEnabled();
});

test("deleting takes the first passport only, after a question", async () => {
  const ann = createDeliveryPax(1, {
    ...person,
    regulatoryDocuments: [{ ...passport, scanned: true }, visa, secondPassport],
  });
  const left = { ...ann, regulatoryDocuments: [visa, secondPassport] };
  await open([ann], { body: left });
  await pressButton("Edit");
  // The stored passport is marked as scanned, so its fields can be read but not edited.
  expect((await screen.findByDisplayValue("Ann")).props.editable).toBe(false);
  await pressButton("Delete travel document");
  // The first press only asks; nothing may be written before the answer.
  expect(await takeWrites()).toEqual([]);

  // Takes the buttons from the latest call and presses the second, which confirms. Another order
  // of the buttons in the action sheet would break this test.
  const [{ buttons }] = mockShowActionSheet.mock.lastCall;
  await act(() => buttons[1].onPress());
  await whenBack();
  await screen.findByText("NW8R26L04");
  expect(await takeWrites()).toEqual([left]);
});

/**
 * Day and month have one digit in the date of birth to cover the padding, and the nationality
 * differs from the issuing country so that the two can't be mixed up unnoticed.
 */
const scan: ScannedPassport = {
  firstName: "ANN MARY",
  lastName: "SAMPLE",
  sex: "UNDISCLOSED",
  dateOfBirth: { day: 3, month: 2, year: 1990 },
  dateOfExpiry: { day: 12, month: 11, year: 2031 },
  documentNumber: "C01X00T47",
  issuingCountryIso: "DEU",
  nationality: "NLD",
};

/**
 * Used by a test further up as well, which works because test bodies run after the whole module
 * has been evaluated.
 */
const FORBIDDEN = "Please use letters and spaces only.";
const NATIONALITY_INFO = /^The nationality comes from your personal details/;

/**
 * Goes straight to the confirmation, past the camera. The params are given twice, for the modal
 * and for the screen nested in it. Returns the Save button, which is there even when disabled.
 */
const openConfirmation = async (pax: DeliveryPax, scannedPassport: ScannedPassport) => {
  const params = { deliveryId: "delivery-1", paxId: pax.id, scannedPassport };
  const screenName = "online-check-in>passport-scan-confirmation";
  await act(() =>
    navigationRef.dispatch(
      CommonActions.navigate("online-check-in>add-travel-document", {
        ...params,
        screen: screenName,
        params,
      }),
    ),
  );
  return screen.findByRole("button", { name: "Save" });
};

test("a scan is saved with the passport's nationality where none is known", async () => {
  const ann = createDeliveryPax(1, owed);
  const saved = {
    ...ann,
    gender: "UNDISCLOSED",
    dateOfBirth: "1990-02-03",
    nationality: "NLD",
    regulatoryDocuments: [
      {
        ...passport,
        firstName: "ANN MARY",
        lastName: "SAMPLE",
        expiryDate: "2031-11-12",
        scanned: true,
      },
    ],
  };
  await open([ann], { status: 500 }, { body: saved });
  expect(getContinueButton()).toBeDisabled();
  await openConfirmation(ann, scan);
  await screen.findByText("Netherlands");
  expect(screen.queryByText(NATIONALITY_INFO)).toBeNull();
  expect(screen.getByText("Diverse")).toBeOnTheScreen();
  await pressButton("Save");
  await screen.findByText(/^Something went wrong/);
  await act(() => wait(600));
  await pressButton("Save");
  await whenBack();
  await screen.findByText("ANN MARY");
  expect(getContinueButton()).toBeEnabled();
  expect(await takeWrites()).toEqual([saved, saved]);
});

test("a scan says where a nationality comes from that isn't the passport's", async () => {
  // The stored nationality is DEU and the scan says NLD. The stored one is kept, and the note has
  // to explain why the card differs from the passport.
  const ann = createDeliveryPax(1, { ...person, ...owed });
  await open([ann]);
  await openConfirmation(ann, scan);
  await screen.findByText(NATIONALITY_INFO);
});

// A date without its day is formatted as empty text, so both cases end with a missing needed
// value: there is no changed passenger, and Save stays disabled.
test.each([{ dateOfBirth: { month: 2, year: 1990 } }, { firstName: "" }])(
  "a scan with %j can't be saved",
  async (gap) => {
    const ann = createDeliveryPax(1, { ...person, ...owed });
    await open([ann]);
    expect(await openConfirmation(ann, { ...scan, ...gap })).toBeDisabled();
  },
);
