/*
 * Exercises `masterdataApi` against a sandbox that answers its requests and keeps a list of them.
 * The tests look at both directions: a query that breaks its schema must fail before anything is
 * sent, and an answer that breaks its schema must reject the call. One connection serves all
 * tests, so the requests are taken away before each test to make the counts cover that test alone.
 */
import { wait } from "@/common/wait";
import { setCrashCollectionEnabled } from "@/services/platform/records";

import { connectSandbox } from "../testing/connectSandbox";
import { masterdataApi } from "./masterdataApi";

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
});
beforeEach(async () => {
  await sandbox.scriptAnswers();
  await sandbox.takeRequests();
});

test("countries come in the language of the locale", async () => {
  // Searches by id because the name is what changes with the locale.
  const findGermany = async (localeId: string) =>
    (await masterdataApi.getCountries({ queries: { localeId } })).find(({ id }) => id === "DE");

  expect(await findGermany("en_GB")).toMatchObject({ isoCode3L: "DEU", name: "Germany" });
  expect(await findGermany("de_CH")).toMatchObject({ isoCode3L: "DEU", name: "Deutschland" });
});

test("a language tag in place of a locale id is never sent", async () => {
  // Not awaited here, so that the rejection can be examined in the next line. The hyphen fails the
  // pattern, which wants "_" between the two parts.
  const answer = masterdataApi.getCountries({ queries: { localeId: "en-GB" } });
  await expect(answer).rejects.toThrow("localeId");
  expect(await sandbox.takeRequests()).toEqual([]);
});

// The rows probe the edges of the pattern. 90 and 180 may be followed by zeros alone, so
// "-90.0,180.0" passes while 90.1 and 180.5 fail; a coordinate without a decimal point fails too.
test.each([
  ["50.1,8.7", true],
  ["50.1, -8.7", true],
  ["-90.0,180.0", true],
  ["50,8.7", false],
  ["50.1,8", false],
  ["90.1,8.7", false],
  ["50.1,180.5", false],
  ["50.1;8.7", false],
])("the position %s is asked for: %s", async (geoLocation, isSent) => {
  const queries = { geoLocation, geoLocationRadius: 250, limit: 3 };
  // A refused position rejects the call. That is swallowed, because the number of requests is the
  // result being tested.
  await masterdataApi.getAirports({ queries }).catch(() => {});
  expect(await sandbox.takeRequests()).toHaveLength(isSent ? 1 : 0);
});

const frankfurt = {
  id: "FRA",
  cmsKey: "airports/FRA",
  cityCmsKey: "airportCities/FRA",
  locationType: "AIRPORT",
};

test("members that the format doesn't know stay in the record", async () => {
  const answer = [{ ...frankfurt, terminals: 3 }];
  await sandbox.scriptAnswers({ path: "/services/airports", body: answer });
  await expect(masterdataApi.getAirports()).resolves.toEqual(answer);
});

test.each([
  ["cityCmsKey", { cityCmsKey: undefined }],
  ["locationType", { locationType: "Jane Doe's jetty" }],
])(
  "one airport with a wrong %s fails the list, and the record says which member",
  async (member, fault) => {
    await setCrashCollectionEnabled(true);
    await sandbox.control("DELETE", "/records");
    const body = [frankfurt, { ...frankfurt, ...fault }];
    await sandbox.scriptAnswers({ path: "/services/airports", body });

    // The 1 is the index of the second airport; the first one is valid.
    await expect(masterdataApi.getAirports()).rejects.toThrow(`1.${member}`);

    // The record isn't written by the time the call rejects, so it gets a moment to arrive.
    await wait(700);
    const records = await (await sandbox.control("GET", "/records")).text();
    expect(records).toContain(`1.${member}`);
    // The record names the faulty member but must not repeat the value received.
    expect(records).not.toContain("Jane");
  },
);

test.each([
  [{ exclusiveTariffs: null }, true],
  [{ optionMaxDays: 1.5 }, false],
  [{ contactData: { phone: "+49 69/123-45" } }, false],
])("an agency with %j is accepted: %s", async (change, isAccepted) => {
  // The unchanged agency is fetched first and serves as the base for the altered answer.
  const params = { agencyId: "46897" };
  const agency = await masterdataApi.getAgency({ params });
  await sandbox.scriptAnswers({ path: "/services/agencies", body: { ...agency, ...change } });

  const isAnswered = masterdataApi.getAgency({ params }).then(
    () => true,
    () => false,
  );
  await expect(isAnswered).resolves.toBe(isAccepted);
});
