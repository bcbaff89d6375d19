/*
 * Adds identifying headers to a request before it is sent. The host is taken from the request's
 * address and decides whether the installation id goes along; the user agent goes to other hosts
 * too.
 */
import type { InternalAxiosRequestConfig } from "axios";

import { getAppVersion } from "@/common/appVersion";
import { getBuildVariable } from "@/common/buildVariables";
import { isOwnHost } from "@/common/isOwnHost";
import { addSpacesBetween } from "@/common/texts";
import { isBrowser, selectByPlatform, systemVersion } from "@/services/platform/platform";

import { getBackendConnections } from "../connections";

function getUserAgent(): string {
  const system = selectByPlatform({ ios: "ios", android: "android" });
  const applicationId = getBuildVariable("APPLICATION_ID");
  return `SkarvoApp/${getAppVersion()} (${addSpacesBetween([system, systemVersion])}; ${applicationId})`;
}

/** Says who is calling; only the airline's own hosts learn which installation it is. */
export async function userAgentInterceptor(
  request: InternalAxiosRequestConfig,
): Promise<InternalAxiosRequestConfig> {
  // A base address wins, since the url beside it may be just a path; an empty one falls through to
  // the url.
  const address = request.baseURL || request.url;
  // With no address there is no host to judge, so the request goes on without the headers.
  if (!address) {
    return request;
  }
  const installationId = getBackendConnections().getInstallationId();
  // A relative address makes new URL throw, which rejects the request. The id is "" until
  // connectBackend has supplied it, and the header is then left out.
  if (isOwnHost(new URL(address).hostname) && installationId) {
    request.headers.set("X-Device-ID", installationId);
  }
  const userAgent = getUserAgent();
  request.headers.set("X-User-Agent", userAgent);
  if (!isBrowser) {
    // Browsers refuse to let a page set it.
    request.headers.set("User-Agent", userAgent);
  }
  return request;
}
