/*
 * Exercises the cart, checkout and order clients against a sandbox that plays scripted answers and
 * records what was sent. A test scripts its answers first, then makes its calls, then takes the
 * requests and inspects paths, headers, queries and bodies. The guest token is faked, and the
 * sandbox is shared by all tests, so it is reset before each one.
 */
import { checkoutApi } from "../checkout/checkoutApi";
import { orderApi } from "../order/orderApi";
import { connectSandbox } from "../testing/connectSandbox";
import { createCart } from "../testing/createCart";
import { cartApi } from "./cartApi";

const mockGetToken = jest.fn(async () => "guest-token");
jest.mock("../guest-account/getValidAccessToken", () => ({
  // The extra arrow puts off reading mockGetToken until a call is made; the hoisted factory may
  // run before that const is set.
  getValidAccessToken: () => mockGetToken(),
}));

let sandbox: Awaited<ReturnType<typeof connectSandbox>>;
beforeAll(async () => {
  sandbox = await connectSandbox();
});
beforeEach(async () => {
  await sandbox.scriptAnswers();
  // The result is dropped on purpose: taking the requests empties the record, on which the check
  // for no requests at all depends.
  await sandbox.takeRequests();
});

const params = { cartId: "cart-1" };
const newCart = { agencyId: "46897", currencyId: "EUR", localeId: "en-GB" };

test("each new cart has a correlation of its own, and changes are merge patches", async () => {
  // The schema doesn't need to know loyalty; the field has to come through parsing unchanged.
  const body = { ...createCart(), loyalty: { tier: "gold" } };
  // The path also answers for what lies below it, such as /services/carts/cart-1.
  await sandbox.scriptAnswers({ path: "/services/carts", body });

  await cartApi.createCart(newCart);
  await cartApi.createCart(newCart);
  await expect(cartApi.getCart({ params })).resolves.toEqual(body);
  await cartApi.updateCart({ customerAddress: { phone: null } }, { params });

  const requests = await sandbox.takeRequests();
  const correlations = requests.map(({ headers }) => headers["x-correlation-id"]);
  // In order: two creations with an id each, then the read and the patch without one, as only
  // posts to /carts get the header.
  expect(correlations).toEqual([expect.any(String), expect.any(String), undefined, undefined]);
  expect(correlations[0]).not.toBe(correlations[1]);
  expect(requests[3]).toMatchObject({
    path: "/services/carts/cart-1",
    body: { customerAddress: { phone: null } },
    headers: {
      "content-type": "application/merge-patch+json",
      authorization: "Bearer guest-token",
      "x-api-key": "sandbox-key",
    },
  });
});

test("a deleted cart answers nothing; wrong money and any error fail the call", async () => {
  const path = "/services/carts";
  await sandbox.scriptAnswers({ path, method: "DELETE", status: 204 });
  await expect(cartApi.deleteCart(undefined, { params })).resolves.toBeUndefined();

  await sandbox.scriptAnswers({ path, body: createCart({ totalAmount: "12.5" }) });
  await expect(cartApi.getCart({ params })).rejects.toThrow("totalAmount");

  // 418 isn't among the errors declared for getCart, yet the call must reject and keep the
  // response.
  await sandbox.scriptAnswers({ path, status: 418, body: { message: "Tea" } });
  const failure = cartApi.getCart({ params });
  await expect(failure).rejects.toMatchObject({ response: { status: 418 } });
});

test("nothing is sent without a guest account, nor to an id that can't be one", async () => {
  // Applies to one call only. The next has its token again and fails because of the slash in the
  // id.
  mockGetToken.mockRejectedValueOnce(new Error("No accessToken found"));
  await expect(cartApi.getCart({ params })).rejects.toThrow("No accessToken found");
  await expect(cartApi.getCart({ params: { cartId: "a/b" } })).rejects.toThrow("cartId");
  expect(await sandbox.takeRequests()).toEqual([]);
});

test("a checkout's answer to the passenger is sent as plain JSON", async () => {
  const body = { id: "1", userActionType: "Anything", state: "ABORTED" } as const;
  await sandbox.scriptAnswers({ path: "/services/checkouts", body });
  const ids = { checkoutId: "checkout-1", checkoutUserActionId: "1" };

  await checkoutApi.updateCheckoutUserAction(body, { params: ids });

  const [request] = await sandbox.takeRequests();
  expect(request?.headers["content-type"]).toBe("application/json");
});

test("orders are found by their reference, and their items by ids", async () => {
  const orders = [{ id: "order-1", paymentStatus: "PAID" }];
  // Serves a single call, so the empty list scripted next can answer for the items.
  await sandbox.scriptAnswers({ path: "/services/orders", body: orders, times: 1 });
  const queries = { referenceId: "XBFKVP", backendSystem: "ALTEA" } as const;
  await expect(orderApi.getOrders({ queries })).resolves.toEqual(orders);

  await sandbox.scriptAnswers({ path: "/services/orders", body: [] });
  const order = { params: { orderId: "any order" } };
  await orderApi.getOrderItems(order);
  await orderApi.getOrderItems({ ...order, queries: { itemIds: ["1", "2"] } });

  const requests = await sandbox.takeRequests();
  // Without queries nothing is added, while a list is joined by commas into one parameter.
  expect(requests.map(({ query }) => query)).toEqual([queries, {}, { itemIds: "1,2" }]);
});
