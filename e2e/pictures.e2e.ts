import { control, openApp } from "./harness";

const PICTURE = "/photos/pmi.jpg";
const CONFIGURATION = "/remote-config";
const TIME_TO_STORE = 2000;

const countRequests = async (path: string) => {
  const requests: { path: string }[] = await control("GET", "requests");
  return requests.filter((request) => request.path === path).length;
};

const waitForRequests = async (path: string, count: number) => {
  while ((await countRequests(path)) < count) {
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
};

test("a picture whose download was cut off is fetched again at the next start, and then kept", async () => {
  await control("PATCH", "config", { search_widget_background_url: PICTURE });
  const headers = { "content-type": "image/svg+xml", "content-length": "5000" };
  await control("PUT", "faults", [{ path: PICTURE, body: "<svg", headers, times: 1 }]);

  const { page } = await openApp();
  await waitForRequests(PICTURE, 1);
  await page.reload();
  await waitForRequests(PICTURE, 2);
  await page.waitForTimeout(TIME_TO_STORE);

  await page.reload();
  await waitForRequests(CONFIGURATION, 3);
  await page.waitForTimeout(TIME_TO_STORE);
  expect(await countRequests(PICTURE)).toBe(2);
});
