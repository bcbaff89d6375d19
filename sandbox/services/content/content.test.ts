/*
 * Checks the content service against the other services of the sandbox. Content keys gathered from
 * their answers must lead to texts in both languages, and promoted destinations must be known
 * airports. Pictures are requested by link or by name. Each read uses a sandbox of its own, so
 * nothing carries over from one request to the next.
 */
import { createSandbox } from "../../createSandbox";
import { stations } from "../../network";

type Texts = { [key: string]: string | Texts };

const read = async (path: string, language: string) => {
  const response = await createSandbox().request(path, {
    headers: { "Accept-Language": language },
  });
  return response.json();
};

/**
 * Walks through objects and arrays alike and collects the values of members whose names end in
 * cmsKey, in upper or lower case. Such a member isn't searched any further, and its value becomes
 * a string even if it is null, which then shows up as a key without text.
 */
const findContentKeys = (value: unknown): string[] => {
  if (typeof value !== "object" || value === null) return [];
  return Object.entries(value).flatMap(([name, member]) =>
    /cmsKey$/i.test(name) ? [String(member)] : findContentKeys(member),
  );
};

test("everything that the services name by a content key has its text in the bundle", async () => {
  const lists = await Promise.all(
    [
      "/services/airports?embed=country",
      "/services/countries",
      "/services/currencies",
      "/services/tariffs",
      "/services/compartments",
      "/services/paxTypes?originIds=LHR",
      "/services/regions",
      "/services/aircraftTypes",
      "/services/carriers",
      "/content/api/carriage/available-tariffs",
    ].map((path) => read(path, "en")),
  );
  const keys = findContentKeys(lists);
  // An empty list of keys would pass the checks below without testing anything.
  expect(keys.length).toBeGreaterThan(400);

  for (const language of ["en-US", "de-DE"]) {
    const bundle = await read("/content/api/localization/bundles/MOBILE", language);
    // Sections and parts are skipped by position, not by name: from MOBILE and texts, only the
    // groups within remain. Groups of the same name in two parts would replace each other here.
    const groups: Texts = Object.assign(
      {},
      ...Object.values<object>(bundle).flatMap((section) => Object.values(section)),
    );
    // A key is a path: airportCities/PMI looks up the group airportCities and then PMI in it. A
    // missing level gives undefined instead of an error.
    const findText = (key: string) =>
      key
        .split("/")
        .reduce<string | Texts | undefined>(
          (found, level) => (typeof found === "object" ? found[level] : undefined),
          groups,
        );
    // Comparing with an empty list makes a failure name the keys that lack a text.
    expect(keys.filter((key) => !findText(key))).toEqual([]);
  }
});

test("top destinations can be flown to and have a picture", async () => {
  const { items } = await read("/content/api/topdestinations", "de-DE");
  const airports: { id: string }[] = await read("/services/airports", "de");
  expect(items[0]).toMatchObject({ headline: "Palma de Mallorca", airportCode: "PMI" });
  for (const { airportCode, imageLink } of items) {
    expect(airports.map(({ id }) => id)).toContain(airportCode);
    const picture = await createSandbox().request(imageLink);
    expect(picture.headers.get("content-type")).toBe("image/jpeg");
  }
});

test("the test address promotes other destinations, which can be flown to as well", async () => {
  const listCodes = async (service: string): Promise<string[]> => {
    const { items } = await read(`/${service}/api/topdestinations`, "en-GB");
    return items.map(({ airportCode }: { airportCode: string }) => airportCode);
  };
  const testCodes = await listCodes("content-test");
  const airports: { id: string }[] = await read("/services/airports", "en");
  expect(airports.map(({ id }) => id)).toEqual(expect.arrayContaining(testCodes));
  expect(await listCodes("content")).not.toEqual(expect.arrayContaining(testCodes));
});

test("a place that nobody flies to has no picture, and every other name has one", async () => {
  const sandbox = createSandbox();
  const statusOf = async (name: string) => (await sandbox.request(`/photos/${name}.jpg`)).status;
  expect(await statusOf("xyz")).toBe(404);
  const cabins = ["economy", "premium", "business"].flatMap((cabin) => [
    `cabin-${cabin}-front`,
    `cabin-${cabin}-side`,
  ]);
  for (const name of ["000", ...cabins, ...stations.map(({ id }) => id.toLowerCase())]) {
    // The name is compared along with the status so that a failure tells which picture is missing.
    expect([name, await statusOf(name)]).toEqual([name, 200]);
  }
});
