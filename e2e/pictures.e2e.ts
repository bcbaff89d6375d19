import { control, openApp } from "./harness";

const PICTURE = "/photos/pmi.jpg";
const TIME_TO_START = 3000;

const countDownloads = async () => {
  const requests: { path: string }[] = await control("GET", "requests");
  return requests.filter(({ path }) => path === PICTURE).length;
};

test("a picture whose download was cut off is fetched again at the next start, and then kept", async () => {
  await control("PATCH", "config", { search_widget_background_url: PICTURE });
  const headers = { "content-type": "image/svg+xml", "content-length": "5000" };
  await control("PUT", "faults", [{ path: PICTURE, body: "<svg", headers, times: 1 }]);

  const { page } = await openApp();
  await page.waitForTimeout(TIME_TO_START);
  const downloads = [await countDownloads()];
  for (const _restart of [1, 2]) {
    await page.reload();
    await page.waitForTimeout(TIME_TO_START);
    downloads.push(await countDownloads());
  }

  expect(downloads).toEqual([1, 2, 2]);
});
