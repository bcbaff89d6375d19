/*
 * Tests carts and checkouts together through their HTTP routes. Each test calls connect for a
 * state of its own, so no cart is left over from another. The fares are chosen from those on sale
 * and written into product ids, which is all that a new cart says about its flights; the answers
 * are then compared with amounts added up here independently.
 */
import { chooseFare } from "../../../src/features/purchase/testing/chooseFare";
import type { Cart } from "../../../src/services/backend/cart/records";
import type { CreateCart } from "../../../src/services/backend/cart/requestRecords";
import type { Checkout } from "../../../src/services/backend/checkout/records";
import { customerAddress } from "../../../src/services/backend/testing/createCart";
import { type Fare, writeProductId } from "../../fares/productId";
import { createState } from "../../SandboxState";
import { createCheckouts } from "../checkout";
import { createCarts } from ".";

const usualFare = chooseFare();
const { price } = usualFare;

/**
 * The changes go into the product id, which then no longer stands for a fare on sale.
 */
const buy = (fare = usualFare, changes: Partial<Fare> = {}) => ({
  paxTypeId: fare.paxTypeId,
  items: [{ itemType: "CartFlightItem", productId: writeProductId({ ...fare, ...changes }) }],
});

/**
 * Adds in whole cents, because decimal fractions aren't exact: 0.29 * 100 gives a little less than
 * 29, which Math.round puts right. The extra is in cents as well, so sum(["10.10"], 500) is
 * "15.10".
 */
const sum = (amounts: string[], extra = 0) =>
  (
    amounts.reduce((cents, amount) => cents + Math.round(Number(amount) * 100), extra) / 100
  ).toFixed(2);

/**
 * The middle name is there for a later patch to remove.
 */
const address = { ...customerAddress, middleName: "Mia" };

const connect = () => {
  const state = createState(new Set());
  // Both services work on the same state; otherwise a checkout wouldn't find the cart.
  const carts = createCarts(state).route("/", createCheckouts(state));
  // The guest is the bearer token, so another name here makes the request somebody else's.
  const call = (method: string, path: string, body?: unknown, guest = "guest") =>
    carts.request(path, {
      method,
      headers: {
        "Content-Type": "application/json",
        "X-API-KEY": "key",
        Authorization: `Bearer ${guest}`,
      },
      ...(body !== undefined && { body: JSON.stringify(body) }),
    });
  const create = (pax: CreateCart["pax"], changes = {}) =>
    call("POST", "/carts", {
      agencyId: "46897",
      currencyId: "EUR",
      localeId: "en-GB",
      pax,
      ...changes,
    });
  const createOne = async (): Promise<Cart> => (await create([buy()])).json();
  // The version can be given apart from the cart, to pay for one that is out of date.
  const pay = ({ id, version }: Cart, type = "CreditCard", cartVersion = version) => {
    const paymentMethod = { paymentMethodType: `PaymentMethod${type}` };
    return call("POST", "/checkouts", { cartId: id, cartVersion, paymentMethod });
  };
  const load = async (id: string): Promise<Cart> => (await call("GET", `/carts/${id}`)).json();
  return { call, carts, create, createOne, load, pay, state };
};

it("adds up what everybody pays, to the cent", async () => {
  // Two adults with the same fare make sure that equal items are counted twice.
  const fares = (["ADULT", "ADULT", "CHILD", "INFANT"] as const).map((paxTypeId) =>
    chooseFare({ paxTypeId }),
  );
  const answer = await connect().create(fares.map((fare) => buy(fare)));
  const cart: Cart = await answer.json();
  expect(cart).toMatchObject({
    version: 1,
    totalAmountFlightsNetPrice: sum(fares.map(({ netPrice }) => netPrice)),
    totalAmount: sum(fares.map((fare) => fare.price)),
    pax: fares.map((fare) => ({ paxTypeId: fare.paxTypeId, items: [{ price: fare.price }] })),
  });
  const { totalAmountFlightsNetPrice = "", totalAmountFlightsTaxesAndFees = "" } = cart;
  // Net price and taxes must give the total exactly, with no cent lost between them.
  expect(sum([totalAmountFlightsNetPrice, totalAmountFlightsTaxesAndFees])).toBe(cart.totalAmount);
});

it("sells no fare that the search doesn't offer, nor one of somebody else's kind", async () => {
  const { create } = connect();
  // The id can be read and fits the passenger and the currency, but no fare on sale has this
  // price, hence 409 and not 400.
  const cheaper = await create([buy(chooseFare(), { price: "1.00", netPrice: "0.50" })]);
  expect([cheaper.status, await cheaper.json()]).toEqual([
    409,
    expect.objectContaining({ errors: [{ messageCode: "FLIGHT_NOT_AVAILABLE" }] }),
  ]);
  // The flight id contains its day, which is moved into the past, where nothing is on sale.
  const flownId = chooseFare().flightId.replace(/\d{4}-\d{2}-\d{2}/, "2020-01-07");
  expect((await create([buy(chooseFare(), { flightId: flownId })])).status).toBe(409);
  // The fare is priced in euros and the cart is in francs, so this is a conflict as well.
  expect((await create([buy()], { currencyId: "CHF" })).status).toBe(409);
  // A fare for an adult given to a child is a faulty request, refused before anything is looked
  // up.
  expect((await create([{ ...buy(), paxTypeId: "CHILD" }])).status).toBe(400);
  const items = [{ itemType: "CartFlightItem", productId: "invented" }];
  expect((await create([{ paxTypeId: "ADULT", items }])).status).toBe(400);
});

it("gives a cart to its guest alone", async () => {
  const { call, carts, createOne } = connect();
  const path = `/carts/${(await createOne()).id}`;
  // Without a key the answer is 403, with a key but no token 401, and with another guest's token
  // 403 again.
  expect((await carts.request(path)).status).toBe(403);
  expect((await carts.request(path, { headers: { "X-API-KEY": "key" } })).status).toBe(401);
  expect((await call("GET", path, undefined, "somebody")).status).toBe(403);
  expect((await call("GET", path)).status).toBe(200);
});

it("merges changes: null clears, and each raises the version", async () => {
  const { call, createOne, load } = connect();
  const { id, pax, totalAmount } = await createOne();
  const paxPath = `/carts/${id}/pax/${pax?.[0]?.id}`;

  // Sets a title so that the next patch has one to clear; names and flights must survive that.
  await call("PATCH", paxPath, { firstName: "Ada", lastName: "Berg", title: "DR" });
  const passenger = await (await call("PATCH", paxPath, { title: null })).json();
  expect(passenger).toMatchObject({ firstName: "Ada", items: pax?.[0]?.items });
  expect(passenger).not.toHaveProperty("title");

  // The total is sent along to show that a guest can't set it: it is the old one below.
  await call("PATCH", `/carts/${id}`, { customerAddress: address, totalAmount: "0.00" });
  const patch = { customerAddress: { middleName: null, city: "Bremen" } };
  const changed: Cart = await (await call("PATCH", `/carts/${id}`, patch)).json();
  // The cart starts at version 1, and two patches of the passenger and two of the cart bring it to
  // 5. With a name for its one passenger and an address it has become orderable.
  expect(changed).toMatchObject({ version: 5, state: "ORDERABLE", totalAmount });
  // The middle name is gone and the city replaced, while the rest of the address stays.
  expect(changed.customerAddress).toEqual({ ...customerAddress, city: "Bremen" });
  expect(await load(id)).toEqual(changed);
});

it("refuses an address that would stay incomplete", async () => {
  const { call, createOne, load } = connect();
  const cart = await createOne();
  // The cart has no address yet, so the merge would leave one with nothing but a city. Afterwards
  // the stored cart is the same as before, version included.
  const answer = await call("PATCH", `/carts/${cart.id}`, { customerAddress: { city: "Bremen" } });
  expect([answer.status, await answer.json()]).toEqual([400, [{ message: expect.any(String) }]]);
  expect(await load(cart.id)).toEqual(cart);
});

it("opens a checkout for the cart as it is now, with the fee of the card", async () => {
  const { call, createOne, load, pay } = connect();
  const cart = await createOne();
  // The new cart has version 1, so a checkout for version 0 is refused.
  expect((await pay(cart, "CreditCard", 0)).status).toBe(409);

  const checkout: Checkout = await (await pay(cart)).json();
  // The fee of 500 cents is added to the checkout alone; the cart below keeps its price and its
  // version.
  expect(checkout).toMatchObject({ totalAmount: sum([price], 500), totalAmountFees: "5.00" });
  expect(await load(cart.id)).toMatchObject({
    checkoutId: checkout.id,
    state: "IN_CHECKOUT",
    totalAmount: price,
    version: cart.version,
  });

  const [action] = checkout.userActions ?? [];
  const path = `/checkouts/${checkout.id}`;
  const abort = () =>
    call("PATCH", `${path}/userActions/${action?.id}`, { ...action, state: "ABORTED" });
  // Aborting a second time is accepted like the first.
  expect([(await abort()).status, (await abort()).status]).toEqual([200, 200]);
  expect(await (await call("GET", path)).json()).toMatchObject({ state: "ABORTED", version: 2 });

  // The cart as first created can still be paid, since neither the checkout nor its end raised the
  // version. A bank transfer costs no fee, and the cart now points at the new checkout.
  const next: Checkout = await (await pay(cart, "BankTransfer")).json();
  expect(next.totalAmount).toBe(price);
  expect((await load(cart.id)).checkoutId).toBe(next.id);
});

it("takes direct debits in euros only, and names a way to pay that the app doesn't know", async () => {
  const { call, create, createOne } = connect();
  const swissFare = buy(chooseFare({ currencyId: "CHF" }));
  const swissCart: Cart = await (await create([swissFare], { currencyId: "CHF" })).json();
  const listTypes = async ({ id }: Cart) => {
    const options = await (await call("GET", `/carts/${id}/paymentOptions`)).json();
    return options.map(
      (option: { paymentMethod: { paymentMethodType: string } }) =>
        option.paymentMethod.paymentMethodType,
    );
  };
  // The fourth type isn't spelled out; it only has to turn up again for the Swiss cart, whose list
  // lacks the direct debit but is otherwise in the same order.
  const [card, transfer, debit, unknown] = await listTypes(await createOne());
  expect([card, transfer, debit]).toEqual([
    "PaymentMethodCreditCard",
    "PaymentMethodBankTransfer",
    "PaymentMethodDirectDebit",
  ]);
  expect(await listTypes(swissCart)).toEqual([card, transfer, unknown]);
});

it("keeps a cart whose order is being placed, and knows none that is deleted", async () => {
  const { call, createOne, pay, state } = connect();
  const cart = await createOne();
  const path = `/carts/${cart.id}`;

  // Written straight into the state, as the test needs no real order. Deleting, changing and
  // paying must all be refused now.
  state.carts.set(cart.id, { ...cart, state: "IN_ORDER" });
  expect((await call("DELETE", path)).status).toBe(409);
  expect((await call("PATCH", path, { option: true })).status).toBe(409);
  expect((await pay(cart)).status).toBe(409);

  // Puts the cart back as it was, so that it can be deleted; a second attempt finds nothing.
  state.carts.set(cart.id, cart);
  expect((await call("DELETE", path)).status).toBe(204);
  expect((await call("DELETE", path)).status).toBe(404);
});
