/*
 * Checks against the sandbox that a valid log record is sent unchanged and an invalid one isn't
 * sent at all.
 */
import { connectSandbox } from "../testing/connectSandbox";
import { loggingApi } from "./loggingApi";
import type { Log } from "./records";

const record: Log = {
  message: "Cart expired",
  severity: "WARNING",
  extLogData: {
    timestamp: "2026-03-01T10:00:00+01:00",
    message: "Cart expired",
    messageCode: "CART_EXPIRED",
    severity: "WARNING",
    spanId: "1",
    identifier: "cart",
    context: "purchase",
    hostName: "app",
    clientAgent: "SkarvoApp",
  },
};

test("takes complete log records and holds back those that break the format", async () => {
  const sandbox = await connectSandbox();
  // `build` is in no schema and must still arrive.
  await expect(loggingApi.log({ ...record, build: 7 })).resolves.toBeUndefined();
  const [request] = await sandbox.takeRequests();
  expect(request).toMatchObject({
    method: "POST",
    path: "/services/logs",
    body: { ...record, build: 7 },
  });

  // The schema demands an offset such as "+01:00"; the cast gets the record past the type check.
  const withoutZone = { ...record.extLogData, timestamp: "2026-03-01T10:00:00" };
  const refused = loggingApi.log({ ...record, extLogData: withoutZone } as Log);
  await expect(refused).rejects.toThrow("extLogData.timestamp");
  // The record was stopped before any request went out.
  expect(await sandbox.takeRequests()).toEqual([]);
});
