/*
 * Checks both ways of leaving the app through what they finally cause: the dialog shown, the
 * address handed to `Linking` and the records left. The native calls are mocked, and the tests
 * press a button by calling its handler from the last dialog.
 */
import { Alert, Linking } from "react-native";
import { languageReady } from "@/i18n/i18n";
import { collectRecords } from "@/services/platform/records/testing/collectRecords";
import { openExternalLink } from "./openExternalLink";
import { openLink } from "./openLink";

const WEBSITE = "https://www.skarvo.example/";
const QUESTION = "Leave?\nReally?\nOK Cancel";

let alert: jest.SpyInstance<void, Parameters<typeof Alert.alert>>;
let openURL: jest.SpyInstance;
let getRecords: ReturnType<typeof collectRecords>;

beforeEach(async () => {
  await languageReady;
  jest.useFakeTimers();
  getRecords = collectRecords();
  alert = jest.spyOn(Alert, "alert").mockImplementation(() => {});
  openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  // By default the device claims to open everything, so a refusal in these tests comes from the
  // app's own check of the address.
  jest.spyOn(Linking, "canOpenURL").mockResolvedValue(true);
});
afterEach(async () => {
  await getRecords();
  jest.restoreAllMocks();
});

/**
 * Reads the newest dialog only. If none was shown, the title is undefined and the button list
 * empty.
 */
const readDialog = () => {
  const [title, message, buttons = []] = alert.mock.lastCall ?? [];
  return { title, message, labels: buttons.map(({ text }) => text), buttons };
};

const countRecords = async (kind: string) =>
  (await getRecords()).filter((record) => record.kind === kind).length;

test("the text's lines become the question, and only its first answer opens the address", async () => {
  openExternalLink(QUESTION, WEBSITE);
  const { buttons, ...dialog } = readDialog();
  expect(dialog).toEqual({ title: "Leave?", message: "Really?", labels: ["OK", "Cancel"] });

  buttons[1]?.onPress?.();
  expect(openURL).not.toHaveBeenCalled();
  buttons[0]?.onPress?.();
  expect(openURL).toHaveBeenCalledWith(WEBSITE);
  // The empty first line stays an empty title, as the default replaces only a missing line. The
  // third line is missing, so both answers fall back to the general texts.
  openExternalLink("\nReally?", WEBSITE);
  expect(readDialog()).toMatchObject({ title: "", labels: ["Yes", "Cancel"] });
  // Two questions give two events although one address was opened: the event is recorded with the
  // question, not with the answer.
  expect(await countRecords("event")).toBe(2);
});

test("the event tells the page, but not who follows the link", async () => {
  // The two path parts after "check-in" must come out as asterisks, and the query with the surname
  // must be gone.
  openExternalLink(QUESTION, `${WEBSITE}de/check-in/Smith/VUVOZ8?surname=Smith`);
  const [event] = (await getRecords()).filter(({ kind }) => kind === "event");
  expect(event?.params).toMatchObject({
    additionalParams: { url: `${WEBSITE}de/check-in/***/***` },
  });
});

test("a link asks with its own texts and opens on yes", async () => {
  // A `URL` object is accepted as well as a string, and is opened as its text.
  await openLink({ url: new URL(WEBSITE) });
  expect(readDialog()).toMatchObject({ title: "Alert", labels: ["Cancel", "Yes"] });
  readDialog().buttons[1]?.onPress?.();
  expect(openURL).toHaveBeenCalledWith(WEBSITE);
  // Unlike `openExternalLink`, this function records no event for its question.
  expect(await countRecords("event")).toBe(0);
});

test.each(["mailto:app@skarvo.example", "tel:+4969", "market://details", "skarvo://booking"])(
  "%s may be opened",
  async (address) => {
    await openLink({ url: address });
    openExternalLink(QUESTION, address);
    // One dialog from each of the two functions.
    expect(alert).toHaveBeenCalledTimes(2);
  },
);

test.each([
  "javascript:alert(1)",
  "JavaScript:alert(1)",
  " javascript:alert(1)",
  "data:text/html,x",
  "file:///etc/hosts",
  "intent://scan/#Intent;end",
  "no address",
])("%s opens nothing, asks nothing and leaves one record", async (address) => {
  // The count goes from 1 to 2 because each function records its own refusal. Capital letters or a
  // leading space must not get a scheme past the check.
  await openLink({ url: address });
  expect(await countRecords("crash")).toBe(1);
  openExternalLink(QUESTION, address);
  expect(await countRecords("crash")).toBe(2);
  expect(alert).not.toHaveBeenCalled();
  expect(await countRecords("event")).toBe(0);
});

test("no dialog for what the device can't open, or without an address", async () => {
  // The same address is accepted above, so here the device's answer alone makes the difference.
  jest.mocked(Linking.canOpenURL).mockResolvedValue(false);
  await openLink({ url: "market://details" });
  await openLink({});
  expect(alert).not.toHaveBeenCalled();
});
