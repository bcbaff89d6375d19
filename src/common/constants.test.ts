/*
 * Catches build variables that aren't set: they arrive as "", which none of these patterns
 * accepts.
 */
import * as constants from "./constants";

it("holds this build's settings", () => {
  expect(constants.BOARDING_PKPASS_IDENTIFIER).toMatch(/^pass\.\w+/);
  expect(constants.FEEDBACK_EMAIL).toContain("@");
  // Fails too when URL_IMAGE doesn't end in a slash.
  expect(constants.DEFAULT_IMAGE).toMatch(/\/000\.jpg$/);
  expect(constants.URL_IOS_STORE_DIRECT).toMatch(/^itms-apps:\/\//);
  expect(constants.URL_IOS_STORE_LINK).toMatch(/^https:\/\//);
  expect(new URL(constants.URL_ANDROID_STORE_LINK).searchParams.get("id")).toBeTruthy();
  expect(constants.REQUEST_TIMEOUT).toBe(15000);
});
