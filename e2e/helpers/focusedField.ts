import type { Page } from "playwright-core";

/** What a screen reader says of the field with the focus: its name, and what is wrong with it. */
export const describeFocusedField = (page: Page) =>
  page.evaluate(() => {
    const field = document.activeElement;
    const descriptions = field?.getAttribute("aria-describedby")?.split(" ") ?? [];
    return [
      field?.getAttribute("aria-label"),
      ...descriptions.map((id) => document.getElementById(id)?.textContent),
    ].join(": ");
  });
