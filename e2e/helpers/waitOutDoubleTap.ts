import type { Locator, Page } from "playwright-core";

/**
 * A press that follows faster may count as a further one of the last, also in the dialog that it opened
 * and at the foot of the next step.
 */
export const LONGER_THAN_DOUBLE_TAP = 800;

export const waitOutDoubleTap = (page: Page) => page.waitForTimeout(LONGER_THAN_DOUBLE_TAP);

/** Taps as a passenger does who reads the step before pressing the button at its foot. */
export const tapDeliberately = async (button: Locator) => {
  await button.waitFor();
  const isAtFoot = await button.evaluate((element) =>
    Boolean(element.closest("[data-testid=sticky_bottom]")),
  );
  if (isAtFoot) await waitOutDoubleTap(button.page());
  await button.tap();
};
