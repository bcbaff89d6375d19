/*
 * Draws the whole app against the sandbox and looks only at what a passenger would see. Both tests
 * wait up to 20 seconds for a text or button, since the full start-up has to pass first.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { queryClient } from "@/services/backend/queryClient";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { Application } from "./Application";
import { connectLayers } from "./connectLayers";

beforeAll(connectLayers);

// Timers of the screens and of the cache would keep the process for minutes.
afterEach(async () => {
  // Unmounting comes first, so that no screen still uses the cache when it is emptied.
  await cleanup();
  queryClient.clear();
  jest.restoreAllMocks();
});

test("a phone on which a trip's link opens the app shows the trip", async () => {
  const sandbox = await connectSandbox();
  const trips = await (await sandbox.control("GET", "/trips")).json();
  const trip = trips.find(({ name }: { name: string }) => name === "family");
  const query = `bookingRef=${trip.bookingCode}&lastName=${trip.lastName}&deptDate=${trip.departureDate}`;
  // Answers as the platform does when a link has launched the app.
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue(`skarvo://addBooking?${query}`);

  await render(<Application />);
  await screen.findAllByText(trip.bookingCode, {}, { timeout: 20_000 });
});

test("Android may build the app anew while it asks about messages: it asks again", async () => {
  await connectSandbox();
  const findQuestion = () =>
    screen.findByRole("button", { name: "Enable notifications" }, { timeout: 20_000 });
  const { unmount } = await render(<Application />);
  await fireEvent.press(await screen.findByRole("button", { name: "Refuse" }, { timeout: 20_000 }));
  await findQuestion();

  // The process lives on, so module variables such as `hasStarted` in Init keep their values; the
  // question has to return in spite of them.
  await unmount();
  await render(<Application />);
  await findQuestion();
});
