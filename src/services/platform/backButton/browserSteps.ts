/*
 * Holds the one instance that catchBackButton and connectScreens share.
 */
import { createBrowserSteps } from "./createBrowserSteps";

export const browserSteps = createBrowserSteps(window);
