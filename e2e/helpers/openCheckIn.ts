import { openApp } from "./harness";

type Options = Omit<Parameters<typeof openApp>[0], "trips">;

/** A passenger who has opened a stored trip and pressed its check-in button. */
export const openCheckIn = async (trip: string, options: Options = {}) => {
  const { page } = await openApp({ ...options, trips: [trip] });
  await page.getByTestId("tab_bar_button_travel").tap();
  await page.getByTestId("booking_card_widget_0").getByRole("button").first().tap();
  const booking = page.getByTestId("booking_overview_details");
  await booking.getByRole("button", { name: "Check-in", exact: true }).first().tap();
  return { page, booking };
};
