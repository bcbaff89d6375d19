/*
 * Drives the check-in page inside its iframe and checks how the app around it reacts. openCheckIn
 * presses a trip's button and returns the frame's locator, so what is pressed through it lands in
 * the web page, while calls on page concern the app. Failures and settings come from control calls
 * made before the step that should meet them.
 */
import type { Page } from "playwright-core";
import { control, openApp, openSection, testBuild } from "./helpers/harness";

testBuild("component-page");

const openCheckIn = async (page: Page, trip: string) => {
  await page.getByRole("button", { name: trip, exact: true }).click();
  return page.frameLocator("iframe");
};

test("the chosen passengers are checked in, and the app leads on to their passes", async () => {
  const { page } = await openSection("WebCheckIn");
  const content = await openCheckIn(page, "family");
  await content.getByLabel("Lea Bergström").uncheck();
  const submit = content.getByRole("button", { name: "Check in 3 passengers" });
  await submit.click();
  await content.getByText("Please confirm the question about your bags first.").waitFor();
  await content.getByLabel("None of us").check();

  // The fault names POST, so it is meant for the submission. Afterwards the same button is pressed
  // again without repeating the choices, which shows that the form survives a failed attempt.
  await control("PUT", "faults", [{ method: "POST", path: "/website", drop: true }]);
  await submit.click();
  await content.getByText("That didn't work.").waitFor();
  await control("PUT", "faults", []);
  await submit.click();
  await page.getByText("Boarding Passes").waitFor();
  // count() doesn't wait, so it has to come after the app's own screen has appeared.
  expect(await page.locator("iframe").count()).toBe(0);

  const again = await openCheckIn(page, "family");
  // Three were checked in and one was unchecked before, so the second visit offers 1 passenger and
  // marks 3 as done.
  await again.getByRole("button", { name: "Check in 1 passenger" }).waitFor();
  expect(await again.getByText("Checked in", { exact: true }).count()).toBe(3);
});

test.each([
  ["granted", "Kamera erlaubt."],
  ["refused", "Kein Zugriff auf die Kamera."],
])("on the way to the USA the page hears that the camera is %s", async (answer, text) => {
  const { page, context } = await openApp({
    path: "/?section=WebCheckIn&language=de-DE",
    language: "de-DE",
    size: { width: 360, height: 640 },
  });
  // The permission must be there before the button is pressed; the other row grants nothing.
  if (answer === "granted") await context.grantPermissions(["camera"]);
  const content = await openCheckIn(page, "united-states");
  await content.getByRole("button", { name: "Kamera verwenden" }).click();
  await content.getByText(text).waitFor();
});

test("a check-in without a boarding pass ends with a word about it", async () => {
  const { page } = await openSection("WebCheckIn", "de-DE");
  const content = await openCheckIn(page, "no-pass");
  await content.getByLabel("Niemand von uns").check();
  await content.getByRole("button", { name: "1 Person einchecken" }).click();
  await page.getByText("Ihre Bordkarte wurde jedoch noch nicht ausgestellt.").waitFor();
});

test("while the operator has switched check-in off, the passenger hears so", async () => {
  await control("PATCH", "config", { feature_switches: JSON.stringify({ oci: false }) });
  const { page } = await openSection("WebCheckIn");
  await openCheckIn(page, "family");
  await page.getByText("The online check-in service is currently unavailable.").waitFor();
  expect(await page.locator("iframe").count()).toBe(0);
});
