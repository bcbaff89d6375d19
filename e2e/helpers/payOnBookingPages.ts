import type { Page } from "playwright-core";

/** Gives the one passenger's name and pays, wherever the airline's booking pages are open. */
export const payOnBookingPages = async (
  pages: Pick<Page, "locator">,
  card: "accepted" | "refused" | "lost" | "slow",
) => {
  await pages.locator("[name=firstName]").fill("Ada");
  await pages.locator("[name=lastName]").fill("Zetterlund");
  await pages.locator("[name=gender]").selectOption("FEMALE");
  await pages.locator(`[name=card][value=${card}]`).check();
  await pages.locator("form button").click();
};
