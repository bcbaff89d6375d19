/*
 * Runs addToWallet against a wallet that is a mere map and a fetch that answers for the pass file,
 * so the map's content afterwards shows whether a pass was replaced, kept or added. A flag picks
 * the platform's branch, and logged failures are read back from the collected records. Each test
 * starts with an empty map and a loadable file; the iOS tests then put an old pass in.
 */
import { collectRecords } from "../records/testing/collectRecords";
import { addToWallet } from "./addToWallet";
import { RNPassCoreModule } from "./RNPassCoreModule";

/**
 * Read when selectByPlatform is called, not when the mock is made, so each group can set it
 * beforehand. Jest lifts its mocks above the imports and lets their factories use outer variables
 * only if the names begin with "mock".
 */
let mockIsIOS: boolean;
jest.mock("../platform", () => ({
  ...jest.requireActual("../platform"),
  selectByPlatform: ({ ios, android }: Record<string, unknown>) => (mockIsIOS ? ios : android),
}));

/** Holds the addresses that its passes came from, by their serial numbers. */
const mockHeld = new Map<string, string>();
jest.mock("./RNPassCoreModule", () => ({
  RNPassCoreModule: {
    canAddPasses: async () => true,
    // The key is what follows the last slash, "QV1234.pkpass" for URL. On Android the added query
    // becomes part of it: "QV1234.pkpass?service=android".
    addPasses: async (url: string) => void mockHeld.set(url.split("/").pop() ?? "", url),
    hasPass: async (type: string, serial: string) => /^pass\./.test(type) && mockHeld.has(serial),
    removePass: async (_type: string, serial: string) => void mockHeld.delete(serial),
  },
}));

const URL = "https://passes.example/QV1234.pkpass";
const OLD = "the pass of yesterday";
/**
 * Begins as provePassLoadable demands. The "<html>" used below doesn't, and is refused although
 * its status is 200.
 */
const FILE = "PK\u0003\u0004…";
const failure = async () => {
  throw new Error("no answer");
};

const failWith = (operation: keyof typeof RNPassCoreModule) =>
  jest.spyOn(RNPassCoreModule, operation).mockImplementation(failure);
/** Answers for the pass file; records still go to their collector. */
const answerWith = (answer: () => Promise<Response>) => {
  // Has to be read before the mock is replaced, or the fallback would call itself without end.
  const collector = jest.mocked(fetch).getMockImplementation();
  jest
    .mocked(fetch)
    .mockImplementation(async (address, request) =>
      address === URL || !collector ? answer() : collector(address, request),
    );
};

let getRecords: ReturnType<typeof collectRecords>;
const getFailedOperations = async () =>
  (await getRecords()).flatMap((record) => (record.kind === "crash" ? [record.name] : []));

beforeEach(() => {
  jest.useFakeTimers();
  getRecords = collectRecords();
  mockHeld.clear();
  // Comes after collectRecords, because answerWith passes other addresses on to the implementation
  // that fetch has at this moment.
  answerWith(async () => new Response(FILE));
});
afterEach(async () => {
  await getRecords();
  jest.restoreAllMocks();
});

describe("on iOS", () => {
  beforeEach(() => {
    mockIsIOS = true;
    mockHeld.set("QV1234.pkpass", OLD);
  });

  test("the new pass takes the old one's place", async () => {
    // Adding alone would overwrite the entry with the same serial number, so only this count
    // proves that the old pass was removed.
    const remove = jest.spyOn(RNPassCoreModule, "removePass");
    await addToWallet(URL);
    expect(remove).toHaveBeenCalledTimes(1);
    expect([...mockHeld.values()]).toEqual([URL]);
  });

  test.each<[string, () => unknown]>([
    ["there is no network", () => answerWith(failure)],
    ["the file is gone", () => answerWith(async () => new Response(FILE, { status: 404 }))],
    ["a page comes in its place", () => answerWith(async () => new Response("<html>"))],
    [
      "the wallet takes no passes",
      () => jest.spyOn(RNPassCoreModule, "canAddPasses").mockResolvedValue(false),
    ],
    ["the old pass can't be removed", () => failWith("removePass")],
  ])("the add fails and the old pass stays when %s", async (_case, arrange) => {
    arrange();
    // No message is named since they differ: the first four cases end in "Failed to add pass to
    // wallet" before any removal, while a failed removal is rethrown as "no answer".
    await expect(addToWallet(URL)).rejects.toThrow();
    expect([...mockHeld.values()]).toEqual([OLD]);
  });

  test("a wallet that doesn't tell what it holds gets the pass all the same", async () => {
    // A failed question counts as "not there", so the removal is skipped and the add goes on.
    failWith("hasPass");
    await addToWallet(URL);
    expect([...mockHeld.values()]).toEqual([URL]);
    expect(await getFailedOperations()).toEqual(["addToWallet>hasPass"]);
    // The serial number is handed to logError as additional information, but must not show up in
    // what is sent.
    expect(JSON.stringify(await getRecords())).not.toContain(".pkpass");
  });
});

describe("on Android", () => {
  beforeEach(() => {
    mockIsIOS = false;
  });

  test("the service is told for which wallet the pass is", async () => {
    await addToWallet(URL);
    expect([...mockHeld.values()]).toEqual([`${URL}?service=android`]);
  });

  test.each([
    ["canAddPasses", "addToWallet>addPasses"],
    ["addPasses", "addPasses"],
  ] as const)("a failure of %s is recorded and told", async (operation, record) => {
    // addPasses asks canAddPasses outside its try, so that failure is first logged by
    // addOnAndroid. Its own failure it logs itself and turns into false. Both then end in fail,
    // which adds the second record.
    failWith(operation);
    await expect(addToWallet(URL)).rejects.toThrow("Failed to add pass to wallet");
    expect(await getFailedOperations()).toEqual([record, "addToWallet"]);
  });

  test.each([undefined, ""])("a pass without a file (%p) fails", async (url) => {
    await expect(addToWallet(url)).rejects.toThrow("No pkPassUrl provided");
  });
});
