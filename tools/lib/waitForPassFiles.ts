import type { Page } from "playwright-core";
import { waitForFiles } from "./waitForFiles";

const FILES = ["MoreScreen", "BoardingPassModal", "referenceTexts", "appIcon", "tsaPreCheck"];

/** Waits until an app with stored boarding passes has everything that shows them. */
export const waitForPassFiles = (page: Page) => waitForFiles(page, FILES);
