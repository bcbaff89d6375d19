import type { BuildInfo } from "./BuildInfo";

/** Tells testers which of the many builds of a version they have; releases have none. */
export const getBuildSuffix = ({
  target,
  releaseData,
  ticketData,
  nightlyData,
  incrementData,
}: BuildInfo): string => {
  if (ticketData?.ticketNumber) return `(for ${ticketData.ticketNumber})`;
  if (nightlyData?.date) return `(${nightlyData.date}'s nightly)`;
  if (incrementData?.pi && incrementData.sprint) {
    return `(increment pi${incrementData.pi}/s${incrementData.sprint})`;
  }
  return releaseData?.counter && target === "STG" ? `(RC ${releaseData.counter})` : "";
};
