import type { Page } from "playwright-core";

/** A press that follows faster may count as a further one of the last, also in the dialog that it opened. */
const LONGER_THAN_DOUBLE_TAP = 600;

export const waitOutDoubleTap = (page: Page) => page.waitForTimeout(LONGER_THAN_DOUBLE_TAP);
