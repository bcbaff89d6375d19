/*
 * Checks the address lists against the sandbox server, and the e-journal's address against
 * templates set in the sandbox's configuration. The sandbox and the texts have to be ready before
 * the first test, as the addresses depend on both configuration and language.
 */
import { i18n, languageReady } from "@/i18n/i18n";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { createSandbox } from "../../../../sandbox";
import { getEJournalUrl } from "./getEJournalUrl";
import { getLinksSkarvoDe } from "./getLinksSkarvoDe";
import { getLinksSkarvoEn } from "./getLinksSkarvoEn";

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;

beforeAll(async () => {
  sandbox = await connectSandbox();
  await languageReady;
});

test.each([
  ["de", getLinksSkarvoDe],
  ["en", getLinksSkarvoEn],
])("%s: every page that a screen opens is there", async (_language, getLinks) => {
  const { searchAndBook: _notOpened, ...links } = getLinks();
  // The base address only matters for bare paths; an absolute address keeps its own host.
  const open = async (address: string) =>
    (await createSandbox().request(new URL(address, "http://127.0.0.1").href)).status;
  // Each status stays paired with its key, so a failure names the pages that did not answer 200.
  const answers = await Promise.all(
    Object.entries(links).map(async ([key, address]) => [key, await open(address)]),
  );
  expect(answers.filter(([, status]) => status !== 200)).toEqual([]);
});

describe("the e-journal's address", () => {
  const reader = { bookingRef: "AB 12", lastName: "Müller", departureDate: "2030-02-01T23:30:00" };
  const setTemplate = (template: string | null) => sandbox.configure({ link_ejournal: template });
  // The language is switched first because the address takes its market from the language in use.
  const read = async (language: string, person = {}) => {
    await i18n.changeLanguage(language);
    return getEJournalUrl(person)?.toString();
  };

  // With complete data b=old is overwritten in place, c=1 stays, and n and d follow; the time is
  // cut from the date. With an empty last name the whole query goes, c=1 included.
  test("carries the booking's data when they are complete, else no query", async () => {
    await setTemplate("https://read.example/<lang>/<market>?b=old&c=1");
    expect(await read("de-AT", reader)).toBe(
      "https://read.example/de/%3Cmarket%3E?b=AB+12&c=1&n=M%C3%BCller&d=2030-02-01",
    );
    expect(await read("en-CA", { ...reader, lastName: "" })).toBe(
      "https://read.example/us/%3Cmarket%3E",
    );
  });

  // Neither template can be parsed as an absolute address, so even a complete reader gets
  // undefined.
  test.each(["", "no address"])("there is none for the template %p", async (template) => {
    await setTemplate(template);
    expect(await read("en-GB", reader)).toBeUndefined();
  });
});
