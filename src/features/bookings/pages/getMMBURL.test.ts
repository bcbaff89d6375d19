/*
 * Checks the address built by `getMMBURL` against templates put into the sandbox's configuration.
 * Templates and language are read at the moment of the call, so a test sets them first and then
 * asks for the address.
 */
import { i18n, languageReady } from "@/i18n/i18n";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { getMMBURL } from "./getMMBURL";

const booking = {
  bookingReference: "71000001",
  lastName: "O'Neil Pérez",
  flightDate: "2030-02-01",
};
/**
 * Sets both templates at once, so none is left over from the test before. It reads `sandbox` only
 * when called, after `beforeAll` has filled it.
 */
const setTemplates = async (base: string, other = "") =>
  sandbox.configure({ base_link_mmb: base, link_mmb: other });

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
  await languageReady;
});

/**
 * The surname shows the form encoding: the apostrophe becomes %27, the space + and é its two UTF-8
 * bytes.
 */
const start = "bookingNumber=71000001&lastName=O%27Neil+P%C3%A9rez&outboundDate=20300201";
const end = "utm_source=Android&utm_medium=app&ref=app&anchor=";

test.each<[string, Parameters<typeof getMMBURL>, string]>([
  ["the booking alone", [booking], `${start}&search=true&${end}`],
  [
    "a tour operator's booking",
    [{ ...booking, isTO: true, tourOperator: "SOL", openExtra: "seat", search: false }, "#anchor1"],
    `${start}&search=false&isTO=true&tourOperator=SOL&openExtra=seat&${end}%23anchor1`,
  ],
  [
    "no operator's code",
    [{ ...booking, isTO: true }, "anchor1"],
    `${start}&search=true&${end}%23anchor1`,
  ],
])("the address names %s", async (_case, given, query) => {
  await setTemplates("https://www.example/<lang>/manage?theme=app");
  await i18n.changeLanguage("de-AT");
  expect(getMMBURL(...given)).toBe(`https://www.example/de/manage?theme=app&${query}`);
});

test("the second template serves without the first, in the market of the language", async () => {
  await setTemplates("", "https://www.example/<market>/manage");
  await i18n.changeLanguage("en");
  // `toMatch` looks for a string as it is, so the question mark stands for itself.
  expect(getMMBURL(booking)).toMatch("https://www.example/us/manage?");
});

test("there is no address without a surname or a readable template", async () => {
  await setTemplates("https://www.example");
  // The template is readable here, so only the missing surname can empty the result.
  expect(getMMBURL({ ...booking, lastName: "" })).toBe("");
  await setTemplates("no address");
  expect(getMMBURL(booking)).toBe("");
});
