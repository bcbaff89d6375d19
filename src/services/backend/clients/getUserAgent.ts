/*
 * Puts together the text that identifies the app to a server: app version, then in brackets the
 * system with its version and the application id.
 */
import { getAppVersion } from "@/common/appVersion";
import { getBuildVariable } from "@/common/buildVariables";
import { addSpacesBetween } from "@/common/texts";
import { selectByPlatform, systemVersion } from "@/services/platform/platform";

export function getUserAgent(): string {
  const system = selectByPlatform({ ios: "ios", android: "android" });
  const applicationId = getBuildVariable("APPLICATION_ID");
  return `SkarvoApp/${getAppVersion()} (${addSpacesBetween([system, systemVersion])}; ${applicationId})`;
}
