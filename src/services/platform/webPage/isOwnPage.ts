import { belongsToDomains } from "@/common/isOwnHost";
import { isBrowser } from "../platform";

/**
 * Whether a page lies on one of the domains and came on a way that nobody can have changed it on. In the
 * browser pages from the app's own origin are as safe as the app itself.
 */
export const isOwnPage = (address: string, domains: readonly string[]): boolean => {
  try {
    const { protocol, hostname, origin } = new URL(address);
    if (isBrowser && origin === window.location.origin) return true;
    const isSafe = protocol === "https:" || (protocol === "http:" && hostname === "localhost");
    return isSafe && belongsToDomains(hostname, domains);
  } catch {
    return false;
  }
};

/**
 * Lets a script run only in own pages. The test runs among the page's own scripts, which may have
 * replaced every function: so it calls none, and reads nothing that a page can redefine.
 */
export const guardScript = (
  script: string,
  ownDomains: readonly string[],
): string => `(function () {
  var host = location.hostname;
  var isOwn = false;
  var domains = ${JSON.stringify(ownDomains)};
  for (var d = 0; d < domains.length; d++) {
    var domain = domains[d];
    var start = host.length - domain.length;
    var isEqual = domain.length > 0 && (start === 0 || (start > 0 && host[start - 1] === "."));
    for (var i = 0; isEqual && i < domain.length; i++) isEqual = host[start + i] === domain[i];
    if (isEqual) isOwn = true;
  }
  if (location.protocol !== "https:" && !(location.protocol === "http:" && host === "localhost")) return;
  if (!isOwn) return;
  ${script}
})();
true;`;
