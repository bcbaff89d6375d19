/*
 * Renders the wrapper with the consent service, the configuration and the web page mocked, then
 * reads the props that the page was last given. A page that isn't drawn yet leaves those props
 * undefined, which is how the tests see the wait for the consent text.
 */
import { act, render } from "@testing-library/react-native";
import { languageReady } from "@/i18n/i18n";
import { getUserSessionData } from "@/services/platform/consent";
import type { WebPageProps } from "@/services/platform/webPage";
import { WebWrapperComponent } from "./WebWrapperComponent";

/**
 * The second address can't be parsed and the user has no password, so both must drop out without
 * an error.
 */
const mockConfig: Record<string, string> = {
  website_host: "https://travel.partner.example/skarvo",
  base_url: "no address",
  basic_auth_user: "app",
};
jest.mock("@/config/getConfigValue", () => ({
  getConfigValue: (key: string) => mockConfig[key] ?? "",
}));
jest.mock("@/services/platform/consent", () => ({ getUserSessionData: jest.fn() }));

/**
 * Jest lifts its mocks above the imports and lets their factories use outer variables only if the
 * name begins with "mock".
 */
let mockPage: WebPageProps | undefined;
jest.mock("@/services/platform/webPage", () => ({
  WebPage: (props: WebPageProps) => {
    mockPage = props;
    return null;
  },
}));

const show = async (sessionData: Promise<string>) => {
  mockPage = undefined;
  jest.mocked(getUserSessionData).mockReturnValue(sessionData);
  await render(<WebWrapperComponent uri="https://travel.partner.example/skarvo/eu" />);
};

beforeEach(async () => {
  // The texts load before the clock is faked, so that loading can't hang on a timer that nobody
  // advances.
  await languageReady;
  jest.useFakeTimers();
});

// The first text is parsed and printed again, which drops the space after the colon. The second
// isn't JSON as a whole, so nothing of it gets through.
test.each([
  ['{"consents": ["</script>"]}', 'window.UC_UI_USER_SESSION_DATA = {"consents":["</script>"]};'],
  ["{}; steal()", ""],
  ["", ""],
])("the consent text %s reaches the pages as %s", async (sessionData, script) => {
  await show(Promise.resolve(sessionData));
  expect(mockPage?.startScript).toBe(script);
});

test("the first page waits a second for the consent text; a late one serves the pages after it", async () => {
  let answer = (_text: string) => {};
  await show(
    new Promise((resolve) => {
      // A promise runs its executor at once, so the test holds the real resolver before anything
      // is drawn.
      answer = resolve;
    }),
  );
  expect(mockPage).toBeUndefined();
  // The async form of act also lets the promises behind the timer settle, so the new state is
  // drawn before the next check.
  await act(async () => jest.advanceTimersByTime(1000));
  expect(mockPage?.startScript).toBe("");
  await act(async () => answer('"late"'));
  expect(mockPage?.startScript).toContain('"late"');
});

test("the configured hosts are trusted beside the airline's own, and half a credential is none", async () => {
  // A rejection becomes an empty script at once, so the page is there without the clock moving.
  await show(Promise.reject(new Error("no consent service")));
  expect(mockPage?.ownDomains).toEqual(
    expect.arrayContaining(["skarvo.example", "travel.partner.example"]),
  );
  expect(mockPage?.credential).toBeUndefined();
});
