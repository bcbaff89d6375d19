/*
 * Starts the passport scanner on the component page with a named camera picture or with no camera,
 * and checks what it reports. Passports must give the full line of data, while other pictures must
 * leave the result empty with the video still running.
 */
import { openApp, testBuild } from "./helpers/harness";

testBuild("component-page");

const openScanner = async (camera?: string, size?: { width: number; height: number }) => {
  const { page } = await openApp({ camera, path: "/?section=PassportScanning", size });
  await page.getByRole("button", { name: "Scan", exact: true }).click();
  return page;
};

test.each([
  [
    "passport-straight",
    "ANNA MARIA MUELLER LUEDENSCHEIDT FEMALE 1984-3-17 2031-9-28 C01X00T47 DEU DEU",
  ],
  ["passport-tilted", "CHIDI OKAFOR MALE 1991-1-2 2029-6-30 A08123456 NGA NGA"],
])("the camera reads a %s", async (camera, text) => {
  const page = await openScanner(camera);
  await page.getByText(text).waitFor();
});

test.each(["identity-card", "no-document"])("the camera goes on looking at %s", async (camera) => {
  const page = await openScanner(camera);
  // More than four seconds of played video give the scanner something to judge, so an empty result
  // isn't just an early look. Until there is a video, the time counts as 0.
  await page.waitForFunction(() => (document.querySelector("video")?.currentTime ?? 0) > 4);
  expect(await page.getByTestId("result").textContent()).toBe("");
});

test("without a camera the scanner ends", async () => {
  const page = await openScanner();
  await page.getByText("no camera").waitFor();
});

test("in a wide window the frame is measured in the app's column", async () => {
  const page = await openScanner("passport-straight", { width: 1280, height: 800 });
  const hint = await page.getByText("Place the page with your photo").boundingBox();
  // The column is 600 pixels wide and the frame takes 90 percent of it, so the hint may measure at
  // most 540, although the window has 1280.
  expect(hint?.width).toBeLessThanOrEqual(0.9 * 600);
});
