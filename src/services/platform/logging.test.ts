/*
 * Checks what logging leaves in the records and what it hands to subscribers. Tests of records
 * start collectRecords before the call they examine and wait for the result afterwards. The
 * expected texts also pin down the cleaning: secrets become ***, a cycle is cut, and HTTP errors
 * shrink to status, method and path.
 */
import { LogLevelSeverity, logDebugInfo, logError, logger, unknownToString } from "./logging";
import { collectRecords } from "./records/testing/collectRecords";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

/**
 * Called without an argument it leaves the response undefined, which logError takes as a request
 * without an answer and files without error text.
 */
const httpError = (response?: object) =>
  Object.assign(new Error("timeout"), {
    isAxiosError: true,
    config: { method: "post", url: "/carts" },
    response,
  });

const cyclic: Record<string, unknown> = {};
// JSON.stringify alone would throw on an object that holds itself.
cyclic.self = cyclic;

test.each([
  ["a text", "timeout", "timeout"],
  ["an error that only has a message", new Error("no fields"), "{}"],
  ["an HTTP error without an answer", httpError(), undefined],
  [
    "an HTTP error with an answer",
    httpError({ status: 500, data: { secret: 1 } }),
    '{\n  "status": 500,\n  "method": "POST",\n  "path": "/carts"\n}',
  ],
  ["a record", { step: 2 }, '{\n  "step": 2\n}'],
  ["a cycle", cyclic, '{\n  "self": "…"\n}'],
  ["nothing", undefined, undefined],
])("logError files %s under the failed operation", async (_case, error, errorText) => {
  const getRecords = collectRecords();
  logError({ functionName: "getConfigValue", error });

  const [record] = await getRecords();
  expect(record).toMatchObject({ kind: "crash", name: "getConfigValue" });
  // The error is a JSON text inside the JSON message, so parsing once leaves it a text. Where none
  // is expected, the key has to be absent, since JSON.stringify drops undefined values.
  expect(JSON.parse(String(record?.message))).toEqual({
    message: "error while running getConfigValue",
    ...(errorText !== undefined && { error: errorText }),
  });
});

test("logDebugInfo writes all values as one list", async () => {
  const getRecords = collectRecords();
  // The values are turned into text as one array: undefined becomes null, and the error becomes
  // {}, though an error passed to unknownToString by itself gives its message.
  void logDebugInfo("a", undefined, new Error("b"), { functionName: "c", token: "d" });

  expect(await getRecords()).toMatchObject([
    { kind: "log", line: '["a",null,{},{"functionName":"c","token":"***"}]' },
  ]);
});

test.each([
  [new Error("message"), "message"],
  [["a", 1], '["a",1]'],
  [12, "12"],
  [null, "null"],
  [undefined, "undefined"],
  [
    httpError({ status: 404 }),
    '{"message":"timeout","status":404,"method":"POST","path":"/carts"}',
  ],
])("unknownToString, case %#", (value, expected) => {
  expect(unknownToString(value)).toBe(expected);
});

test("logger hands cleaned lines to subscribers of their severity, whatever one of them does", () => {
  const lines: unknown[][] = [];
  // Subscribed first, so its error would keep the lines from the second subscriber if the logger
  // didn't catch it.
  logger.subscribe({
    id: "broken",
    severity: LogLevelSeverity.info,
    callback: () => {
      throw new Error("broken");
    },
  });
  logger.subscribe({
    id: "warnings",
    severity: LogLevelSeverity.warn,
    callback: (...line) => lines.push(line),
  });

  // Severity 1 is below the 2 that the second subscriber asks for, so this line must not turn up.
  logger.info("quiet");
  logger.warn("loud", { lastName: "Smith" });
  logger.error("louder");

  expect(lines).toEqual([["loud", { lastName: "***" }], ["louder"]]);
});
