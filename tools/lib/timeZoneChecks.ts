import { runQuietly } from "./project";

/** Far east and far west; the whole suite runs in the airline's own zone. */
const timeZones = ["Pacific/Auckland", "America/Los_Angeles"];

/** Tests of everything that compares flight times with the phone's clock. */
const folders = ["src/features/bookings", "src/features/boarding-passes", "sandbox/trips"];

/** Takes long and compares no times. */
const leftOut = "--testPathIgnorePatterns=incompleteRecords";

export const timeZoneChecks = Object.fromEntries(
  timeZones.map((timeZone) => [
    `bookings in ${timeZone}`,
    () => runQuietly("jest", ["--maxWorkers=2", ...folders, leftOut], { env: { TZ: timeZone } }),
  ]),
);
