/*
 * Checks how the overlays of the component page come and go: banners queue, an alert yields to its
 * buttons alone, and a loading overlay gives way to back, Escape or a press. Each test opens the
 * section anew, so no overlay is left over from the one before.
 */
import { openSection, testBuild } from "./helpers/harness";

testBuild("component-page");

/**
 * Milliseconds to wait after the card is found, so that each way out is tried on an overlay that
 * has had time to fade in.
 */
const TIME_TO_FADE_IN = 500;

test("three banners are shown one after the other, each for its full time", async () => {
  const { page } = await openSection("Overlays");
  await page.getByRole("button", { name: "Three banners" }).click();

  for (const name of ["First", "Second", "Third"]) {
    const banner = page.getByTestId("notification_banner");
    await banner.getByText(name).waitFor();
    // The clock starts when the banner's text is visible, so the time it spent in the queue
    // doesn't count towards the 5000 ms.
    const start = Date.now();
    // A loading overlay opens on top of the first banner's time, which must not become shorter for
    // it.
    if (name === "First") await page.getByRole("button", { name: "Wait for a booking" }).click();
    await banner.getByText(name).waitFor({ state: "detached" });
    expect(Date.now() - start).toBeGreaterThan(5000);
  }
  expect(await page.getByTestId("notification_banner").count()).toBe(0);
});

test("only its buttons close the alert", async () => {
  const { page } = await openSection("Overlays");
  const dialog = page.getByRole("dialog", { name: "No Premium Economy" });
  await page.getByRole("button", { name: "Alert with a link" }).click();
  // The link, Escape, back and a press near the corner come one after the other; the text below
  // can still be read only if none of them closed the dialog.
  await dialog.getByRole("link", { name: "contact us" }).click();
  await page.keyboard.press("Escape");
  await page.goBack();
  await page.mouse.click(20, 20);
  expect(await dialog.textContent()).toContain("Please contact us if you want to rebook.");

  await dialog.getByRole("button", { name: "Cancel" }).click();
  await dialog.waitFor({ state: "detached" });
});

test.each(["the back button", "Escape", "a press"])(
  "a loading overlay that can be cancelled goes away by %s",
  async (way) => {
    const { page } = await openSection("Overlays");
    const card = page.getByRole("button", { name: "Getting your booking..." });
    await page.getByRole("button", { name: "Wait for a booking" }).click();
    await card.waitFor();
    await page.waitForTimeout(TIME_TO_FADE_IN);

    if (way === "Escape") await page.keyboard.press("Escape");
    else if (way === "a press") await card.click();
    else await page.goBack();
    await card.waitFor({ state: "detached" });
  },
);
