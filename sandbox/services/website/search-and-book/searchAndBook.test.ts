/*
 * Runs the booking pages against a whole sandbox, from filling a cart through the cart service to
 * looking up the booking that its payment made. The helper fill creates a sandbox with one cart
 * for one adult and returns the actions on it, so the tests share no state. The first test depends
 * on timing: its deletion has to arrive while the payment is still waiting.
 */
import { chooseFare } from "../../../../src/features/purchase/testing/chooseFare";
import type { Cart } from "../../../../src/services/backend/cart/records";
import { createSandbox } from "../../../createSandbox";

const fill = async (...fares: ReturnType<typeof chooseFare>[]) => {
  const sandbox = createSandbox();
  // The bearer token is the same as the default token in the page's address; otherwise the page
  // wouldn't find the cart as this guest's.
  const headers = { "X-API-KEY": "key", Authorization: "Bearer guest" };
  const send = (method: string, path: string, body?: object) =>
    sandbox.request(path, {
      method,
      headers: { "Content-Type": "application/json", ...headers },
      ...(body && { body: JSON.stringify(body) }),
    });
  const items = fares.map(({ id: productId }) => ({ itemType: "CartFlightItem", productId }));
  const cart: Cart = await (
    await send("POST", "/services/carts", {
      agencyId: "46897",
      currencyId: "EUR",
      localeId: "en-GB",
      pax: [{ paxTypeId: "ADULT", items }],
    })
  ).json();
  const getPage = (token = "guest", market = "eu") =>
    `/website/${market}/search-and-book/cart?${new URLSearchParams({ cartId: cart.id, token })}`;
  const travellers = [{ firstName: "Ada", lastName: "Berg", gender: "FEMALE" }];
  return {
    cart,
    read: async (token?: string, market?: string) =>
      (await sandbox.request(getPage(token, market))).text(),
    pay: (card = "accepted") => send("POST", getPage(), { card, travellers }),
    deleteCart: () => send("DELETE", `/services/carts/${cart.id}`),
    findBooking: async (page: string) => {
      // The markup's quotes are escaped, so the next plain quote ends the attribute. A page
      // without a booking gives an empty report.
      const [, text = "{}"] = /data-booking="([^"]*)"/.exec(page) ?? [];
      const report = JSON.parse(text.replaceAll("&quot;", '"'));
      // The report's keys serve as the query's parameters as they are, so this also checks that
      // the reported data is enough to find the booking.
      const query = new URLSearchParams({ ...report, language: "en" });
      return { report, answer: await sandbox.request(`/api/booking/v0/bookings?${query}`) };
    },
  };
};

test("a cart that is paid becomes one booking that all services know", async () => {
  const { read, pay, deleteCart, findBooking } = await fill(
    chooseFare(),
    chooseFare({ route: "PMI-FRA", inDays: 14 }),
  );
  expect(await read()).toContain("Who is flying?");
  expect(await read("guest", "de")).toContain("Wer fliegt mit?");

  // Both are sent before either is answered, so the second has to join the first one's payment.
  const payments = [pay(), pay()];
  // 100 milliseconds lie within the 400 that the payment takes, so the cart is still in order.
  const deletion = await new Promise<Response>((resolve) => {
    setTimeout(() => resolve(deleteCart()), 100);
  });
  expect(deletion.status).toBe(409);
  const pages = await Promise.all(payments.map(async (payment) => (await payment).text()));
  // Three pages are compared: the two answers to the payments and the cart's address opened
  // afterwards, which now shows the confirmation.
  const bookings = await Promise.all([...pages, await read()].map(findBooking));
  expect(new Set(bookings.map(({ report }) => report.bookingReference)).size).toBe(1);

  const { data } = await (bookings[0] as (typeof bookings)[number]).answer.json();
  expect(data[0].paxes).toMatchObject([{ firstName: "Ada", lastName: "Berg" }]);
  // Another guest's token gets the same page as a cart that doesn't exist.
  expect(await read("somebody")).toContain("Your selection is no longer there");
  expect((await deleteCart()).status).toBe(404);
});

test("a refused payment leaves the cart as it was", async () => {
  const { read, pay, deleteCart } = await fill(chooseFare());
  expect((await pay("refused")).status).toBe(402);
  expect(await read()).toContain("Who is flying?");
  // The deletion succeeds only because the refusal gave the cart its earlier state back.
  expect((await deleteCart()).status).toBe(204);
  // With the refused payment forgotten and the cart deleted, nothing is left to pay for.
  expect((await pay()).status).toBe(404);
});

test("a booking can be reported that the booking service doesn't find", async () => {
  const { pay, findBooking } = await fill(chooseFare());
  // The "lost" card still gives a normal confirmation; only the lookup by the booking service
  // fails.
  const { report, answer } = await findBooking(await (await pay("lost")).text());
  expect(report).toMatchObject({ lastName: "Berg", bookingReference: expect.any(String) });
  expect(answer.status).toBe(404);
});
