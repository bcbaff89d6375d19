import type { BuildInfo } from "./BuildInfo";
import { getBuildSuffix } from "./getBuildSuffix";

const ticketData = { ticketNumber: "APP-12" };
const nightlyData = { date: "2026-12-24" };
const incrementData = { pi: "9", sprint: "3" };
const releaseData = { counter: "8" };

test.each<[Partial<BuildInfo>, string]>([
  [{ ticketData, nightlyData, incrementData, releaseData }, "(for APP-12)"],
  [{ ticketData: {}, nightlyData, incrementData }, "(2026-12-24's nightly)"],
  [{ incrementData, releaseData }, "(increment pi9/s3)"],
  [{ incrementData: { pi: "9" }, releaseData }, "(RC 8)"],
  [{ releaseData, target: "PRD" }, ""],
  [{}, ""],
])("%j is marked as %p", (build, suffix) => {
  expect(getBuildSuffix({ version: "1.2.3", target: "STG", ...build })).toBe(suffix);
});
