import { openApp } from "./harness";

/** A passenger who has opened the details of a trip from its card. */
export const openDetails = async (trip: string, options: Parameters<typeof openApp>[0] = {}) => {
  const passenger = await openApp({ ...options, trips: [trip] });
  const { page } = passenger;
  await page.getByTestId("tab_bar_button_travel").tap();
  await page.getByTestId("booking_card_widget_0").getByRole("button").first().tap();
  await page.getByTestId("booking_overview_details").waitFor();
  return passenger;
};
