/*
 * Replaces the formatter by promises that the test settles by hand, so that answers can arrive
 * late, out of order, empty or not at all. Each render with a new amount adds one entry to
 * requests, in order, and the test picks the entry whose answer is due.
 */
import { act, render, screen } from "@testing-library/react-native";
import { LogLevelSeverity, logger } from "@/services/platform/logging";
import { type CurrencyRequest, formatCurrency } from "@/services/platform/numberFormat";
import { FormattedCurrencyText } from "./FormattedCurrencyText";

jest.mock("@/services/platform/numberFormat");

interface Request extends CurrencyRequest {
  answer: (text: string) => Promise<void>;
  fail: () => Promise<void>;
}

let requests: Request[];
beforeEach(() => {
  requests = [];
  jest.mocked(formatCurrency).mockImplementation(
    (request) =>
      new Promise((resolve, reject) => {
        requests.push({
          ...request,
          // Settling inside act lets the state change that follows be drawn before the next
          // assertion.
          answer: (text) => act(async () => resolve(text)),
          fail: () => act(async () => reject(new Error("no format"))),
        });
      }),
  );
});

const draw = (amount: number) => (
  <FormattedCurrencyText currencyCode="EUR" testID="price">
    {amount}
  </FormattedCurrencyText>
);

test("a late answer never takes the place of a newer amount, and a failed one changes nothing", async () => {
  const lines: string[] = [];
  logger.subscribe({
    id: "test",
    severity: LogLevelSeverity.error,
    callback: (line) => lines.push(line),
  });
  const { rerender } = await render(draw(1));
  expect(screen.toJSON()).toBeNull();
  expect(requests[0]).toMatchObject({ number: 1, style: "currency", currencyCode: "EUR" });

  // The second request is answered before the first, so the "1 €" arrives when it is already out
  // of date and must be dropped.
  await rerender(draw(2));
  await requests[1]?.answer("2 €");
  await requests[0]?.answer("1 €");
  expect(screen.getByTestId("price")).toHaveTextContent("2 €");

  // A rejection and an empty answer end alike: one logged line each, and the last good text stays
  // although the amount is now 4.
  await rerender(draw(3));
  await requests[2]?.fail();
  await rerender(draw(4));
  await requests[3]?.answer("");
  expect(screen.getByTestId("price")).toHaveTextContent("2 €");
  expect(lines).toEqual([
    "Currency format error: no format",
    "Currency format error: The answer is empty.",
  ]);
});
