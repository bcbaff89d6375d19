/*
 * Breaks off the first download of the search widget's picture and counts the requests over three
 * starts of the app. The second start has to fetch it again, the third has to manage with the
 * stored copy.
 */
import { control, openApp } from "./helpers/harness";
import { countRequests, waitForRequests } from "./helpers/requests";

const PICTURE = "/photos/pmi.jpg";
const CONFIGURATION = "/remote-config";
const TIME_TO_STORE = 2000;

test("a picture whose download was cut off is fetched again at the next start, and then kept", async () => {
  await control("PATCH", "config", { search_widget_background_url: PICTURE });
  // The header promises 5000 bytes but the body has four, so the transfer ends too early.
  const headers = { "content-type": "image/jpeg", "content-length": "5000" };
  await control("PUT", "faults", [{ path: PICTURE, body: "half", headers, times: 1 }]);

  const { page } = await openApp();
  await waitForRequests(PICTURE, 1);
  await page.reload();
  await waitForRequests(PICTURE, 2);
  await page.waitForTimeout(TIME_TO_STORE);

  await page.reload();
  // No further picture request is expected, so the third read of the configuration shows that the
  // third start is under way.
  await waitForRequests(CONFIGURATION, 3);
  await page.waitForTimeout(TIME_TO_STORE);
  expect(await countRequests(PICTURE)).toBe(2);
});
