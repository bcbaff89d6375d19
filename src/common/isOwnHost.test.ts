/*
 * Checks hosts against the domains of the current build: upper case and subdomains count, while a
 * name that merely ends or begins like a domain does not.
 */
import { getBuildVariable } from "./buildVariables";
import { isOwnHost } from "./isOwnHost";

const webDomain = getBuildVariable("WEB_DOMAIN");
const apiDomain = getBuildVariable("API_DOMAIN");

test.each([
  [webDomain, true],
  [`www.${webDomain}`.toUpperCase(), true],
  [`services.${apiDomain}`, true],
  ["localhost", true],
  [`not-${webDomain}`, false],
  [`${webDomain}.elsewhere.example`, false],
  ["127.0.0.1", false],
  ["", false],
])("%s is the airline's own host: %s", (host, expected) => {
  expect(isOwnHost(host)).toBe(expected);
});
