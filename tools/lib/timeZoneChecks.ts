import { runQuietly } from "./project";

/** Far east, around the airline's home, far west: each has another day for many hours. */
const timeZones = ["Pacific/Auckland", "Europe/Berlin", "America/Los_Angeles"];

/** Tests of everything that compares flight times with the phone's clock. */
const folders = ["src/features/bookings", "src/features/boarding-passes", "sandbox/trips"];

export const timeZoneChecks = Object.fromEntries(
  timeZones.map((timeZone) => [
    `bookings in ${timeZone}`,
    () => runQuietly("jest", ["--maxWorkers=2", ...folders], { env: { TZ: timeZone } }),
  ]),
);
