/*
 * Tries the component page's Notices section with two kinds of message: toasts, which queue
 * instead of stacking, and the question asked before an external link opens a browser page. Both
 * tests press the same button several times, so waitOutDoubleTap stands between the presses.
 */
import { openSection, testBuild } from "./helpers/harness";
import { waitOutDoubleTap } from "./helpers/waitOutDoubleTap";

testBuild("component-page");

test("toasts wait for each other and go away by themselves", async () => {
  const { page } = await openSection("Notices", "de-DE");
  const toast = page.getByRole("status").getByText("Das Abrufen der Daten ist erneut");
  await page.getByRole("button", { name: "Toast" }).click();
  await toast.waitFor();
  await waitOutDoubleTap(page);
  await page.getByRole("button", { name: "Toast" }).click();
  // The second press must leave one matching toast in the page, not two on top of each other.
  expect(await toast.count()).toBe(1);
  await toast.waitFor({ state: "detached" });
});

test("the app is left only after a yes", async () => {
  const { page, context } = await openSection("Notices");
  const dialog = page.getByRole("alertdialog", { name: "This opens a web browser." });
  const ask = async () => {
    await waitOutDoubleTap(page);
    await page.getByRole("button", { name: "External link" }).click();
    await dialog.waitFor();
  };

  await ask();
  await dialog.getByRole("button", { name: "No" }).click();
  await ask();
  await page.keyboard.press("Escape");
  await ask();
  expect(context.pages()).toHaveLength(1);

  // Listening starts before the press, because a page that opened earlier would be missed by
  // waitForEvent.
  const opened = context.waitForEvent("page");
  await dialog.getByRole("button", { name: "Yes" }).click();
  await opened;

  await page.getByRole("button", { name: "Refused link" }).click();
  // A refusal gives no sign to wait for, so a fixed pause lets a dialog show up before its absence
  // is checked.
  await page.waitForTimeout(300);
  expect(await page.getByRole("alertdialog").count()).toBe(0);
  expect(context.pages()).toHaveLength(2);
});
