/*
 * Tests the two forms of the same rule: isOwnPage, which judges an address in the app, and the
 * script from guardScript, which judges the page it runs in. Both go through one table of
 * addresses, so they can't drift apart on these. A separate test covers the browser, where the
 * app's own origin counts as well.
 */
import { runInNewContext } from "node:vm";
import * as platform from "../platform";
import { guardScript, isOwnPage } from "./isOwnPage";

const domains = ["", "skarvo.example", "localhost"];

const cases: [address: string, isOwn: boolean][] = [
  ["https://skarvo.example/eu", true],
  ["https://www.skarvo.example/eu", true],
  ["http://localhost:8080/website", true],
  ["http://www.skarvo.example/eu", false],
  ["http://sub.localhost/", false],
  ["https://not-skarvo.example/", false],
  ["https://skarvo.example.elsewhere.example/", false],
  ["https://elsewhere.example/?https://skarvo.example", false],
  ["https://skarvo.example@elsewhere.example/", false],
  ["https://example/", false],
  ["http://127.0.0.1:8080/website", false],
  ["file:///skarvo.example", false],
  ["about:blank", false],
];

afterEach(() => jest.restoreAllMocks());

// The two added addresses can't be parsed. isOwnPage answers false to them, whereas the script
// test would already throw at its own new URL.
test.each([...cases, ["skarvo.example", false], ["", false]])(
  "%s is an own page: %s",
  (url, isOwn) => {
    expect(isOwnPage(url, domains)).toBe(isOwn);
  },
);

test.each([
  ["http://192.0.2.7:8080/website", true],
  ["http://192.0.2.7:8081/website", false],
  ["https://192.0.2.7:8080/website", false],
  ["http://192.0.2.77:8080/website", false],
])("to a browser that has the app from 192.0.2.7:8080, %s is an own page: %s", (url, isOwn) => {
  const location = new URL("http://192.0.2.7:8080/travel");
  Object.defineProperty(window, "location", { value: location, configurable: true });
  // On the phone the address of the window counts for nothing, so even the first address is
  // foreign until isBrowser is replaced.
  expect(isOwnPage(url, domains)).toBe(false);
  jest.replaceProperty(platform, "isBrowser", true);
  // Only the same scheme, host and port pass; the other three addresses each differ in one of
  // them.
  expect(isOwnPage(url, domains)).toBe(isOwn);
});

/** Answers "yes" to every question that the script could ask it. */
const hostileBuiltIns = `
  String.prototype.endsWith = Array.prototype.some = Array.prototype.includes = RegExp.prototype.test =
    function () { return true; };
  String.prototype.slice = String.prototype.toLowerCase = function () { return "skarvo.example"; };
`;

test.each(cases)("%s runs the app's scripts: %s", (url, isOwn) => {
  const { hostname, protocol } = new URL(url);
  const page = { location: { hostname, protocol }, secret: undefined };

  // The built-ins are replaced before the guard runs, so a guard that called one would let foreign
  // pages through. The trailing comment shows that the script's last line can't swallow the
  // brackets that close the wrapper.
  runInNewContext(hostileBuiltIns + guardScript("secret = 'consent' // last line", domains), page);
  expect(page.secret).toBe(isOwn ? "consent" : undefined);
});
