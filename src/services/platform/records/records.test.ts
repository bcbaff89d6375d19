import { setCrashCollectionEnabled } from "./collectionSwitches";
import { recordAttributes, recordCrash, recordEvent, recordLogLine } from "./records";
import { collectRecords } from "./testing/collectRecords";

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  await jest.advanceTimersByTimeAsync(1000);
  jest.restoreAllMocks();
});

test("only events leave the app while crash collection is off", async () => {
  const getRecords = collectRecords();
  recordLogLine("made before the refusal");
  await setCrashCollectionEnabled(false);
  recordCrash("load", "failed");
  await recordAttributes({ trackingStatus: "denied" });
  recordEvent("screen_view", { SCREEN_NAME: "summary", lastName: "Smith" });

  expect(await getRecords()).toEqual([
    {
      kind: "event",
      name: "screen_view",
      params: { SCREEN_NAME: "summary", lastName: "***" },
      at: expect.any(String),
    },
  ]);
});

test("crash records carry the attributes, also those set while collection was off", async () => {
  const getRecords = collectRecords();
  await setCrashCollectionEnabled(false);
  await recordAttributes({ usercentricsSettingsId: "settings", pushToken: "secret" });
  await setCrashCollectionEnabled(true);
  recordCrash("load", "failed");

  expect(await getRecords()).toMatchObject([
    { kind: "crash", attributes: { usercentricsSettingsId: "settings", pushToken: "***" } },
  ]);
});

test("without a connection records wait for the next one, and the oldest are lost", async () => {
  let status = 503;
  const getRecords = collectRecords(() => status);
  for (let index = 0; index <= 500; index += 1) recordEvent(`event ${index}`);
  expect(await getRecords()).toEqual([]);

  status = 200;
  recordEvent("last");
  const names = (await getRecords()).map(({ name }) => name);
  expect(names).toHaveLength(500);
  expect([names[0], names.at(-1)]).toEqual(["event 2", "last"]);
});

test("a refused delivery isn't repeated", async () => {
  let status = 400;
  const getRecords = collectRecords(() => status);
  recordEvent("refused");
  await getRecords();

  status = 200;
  recordEvent("next");
  expect((await getRecords()).map(({ name }) => name)).toEqual(["next"]);
});

test("a collector that never answers doesn't keep later records", async () => {
  const getRecords = collectRecords();
  jest.mocked(fetch).mockImplementationOnce(
    (_address, request) =>
      new Promise((_resolve, reject) => {
        request?.signal?.addEventListener("abort", () => reject(new Error("given up")));
      }),
  );
  recordEvent("unanswered");
  await jest.advanceTimersByTimeAsync(20_000);

  recordEvent("next");
  expect((await getRecords()).map(({ name }) => name)).toEqual(["unanswered", "next"]);
});
