/*
 * Renders two booking pages in English against the sandbox: one that is given no address, and the
 * explanation of partner airlines. The explanation is tried first with the app's own text and then
 * with one of twelve numbered paragraphs.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Alert } from "react-native";
import { i18n, languageReady } from "@/i18n/i18n";
import { StackScreen } from "@/navigation/routeNames";
import { connectSandbox } from "@/services/backend/testing/connectSandbox";
import { EditBookingScreen } from "./EditBookingScreen";
import { PartnerAirlineModal } from "./PartnerAirlineModal";

// Jest lifts this call above the imports, so the screen already gets a `WebPage` that draws
// nothing.
jest.mock("@/services/platform/webPage", () => ({ WebPage: () => null }));

beforeAll(async () => {
  await Promise.all([connectSandbox(), languageReady]);
  await i18n.changeLanguage("en-GB");
});
afterEach(() => jest.restoreAllMocks());

test("without an address the booking's page says so, and offers nothing to press", async () => {
  const route = { key: "edit", name: StackScreen.EditBooking, params: { url: "" } };
  await render(<EditBookingScreen route={route} />);
  // The words may appear more than once, which `getByText` would answer with an error.
  expect(screen.getAllByText(/something went wrong/i)[0]).toBeOnTheScreen();
  expect(screen.queryByRole("button")).toBeNull();
});

describe("the explanation of partner airlines", () => {
  const getHeadings = () => screen.getAllByRole("header").map(({ props }) => props.children);

  test("ends with a link that leaves the app only after a question", async () => {
    const question = jest.spyOn(Alert, "alert").mockReturnValue();
    await render(<PartnerAirlineModal />);
    expect(getHeadings()).toHaveLength(5);
    await fireEvent.press(screen.getByRole("link", { name: /partner-airlines\.jsp$/ }));
    // Only title and message are compared; the buttons would be the third argument.
    expect(question.mock.lastCall?.slice(0, 2)).toEqual([
      "This opens a web browser.",
      "Are you happy to continue?",
    ]);
  });

  test("leaves out what a text of twelve paragraphs has second", async () => {
    const paragraphs = Array.from({ length: 12 }, (_, index) => `Paragraph ${index}`);
    // Restoring the mocks doesn't take this text back, so a test added below would still get it.
    i18n.addResource("en", "general", "partner_airline_modal", paragraphs.join("\n\n"));
    await render(<PartnerAirlineModal />);
    // Without the second paragraph 11 remain: places 0, 2, 4, 6 and 8 are headings and hold the
    // original 0, 3, 5, 7 and 9, while place 10 turns into the link.
    expect(getHeadings()).toEqual([0, 3, 5, 7, 9].map((index) => `Paragraph ${index}`));
    expect(screen.queryByText("Paragraph 1")).toBeNull();
  });
});
