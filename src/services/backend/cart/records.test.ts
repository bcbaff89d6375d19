/*
 * Table-driven tests that look up a schema by its record name, parse a sample and compare only
 * whether it was accepted. The samples start from valid records and mostly change one field, often
 * to a value just inside or just outside a limit. A refusal doesn't say which field caused it, so
 * a sample meant to fail must be valid in all other respects, or the test would pass for the wrong
 * reason.
 */
import { schemas as checkoutSchemas } from "../checkout/schemas";
import { schemas as orderSchemas } from "../order/schemas";
import { customerAddress as address, createCart } from "../testing/createCart";
import { schemas } from "./schemas";

/**
 * Valid as it stands: the agency has five digits, the fewest that `createCart` takes. The rows
 * below override one field each.
 */
const newCart = { agencyId: "46897", currencyId: "EUR", localeId: "en-GB" };
/**
 * The id ends in two "=" signs; `productId` allows up to three "=" or "." there and none of them
 * earlier.
 */
const item = { itemType: "CartFlightItem", productId: "aZ09==" };
/**
 * The double blank in the name is deliberate, since only blanks at the ends are refused. In the
 * `iban` pattern 18 digits follow "DE00", within the 11 to 30 allowed, and each blank must be
 * followed by a digit or capital letter.
 */
const account = { accountHolder: "Ada  Berg", iban: "DE00 1234 5678 9012 3456 78" };
/**
 * The account fields are left out because they are optional in this record, so a row can add just
 * the one it tests.
 */
const directDebit = { paymentMethodType: "PaymentMethodDirectDebit" };
/**
 * Twelve digits of a second are the most that `localTimestamp` takes, and there is no zone at the
 * end.
 */
const conflict = { message: "Gone", timestamp: "2026-05-01T10:00:00.123456789012" };
/**
 * Takes one required amount out of a complete cart. The other eight come from `totals`, which the
 * checkout shares; `refundedAmount` belongs to the cart alone.
 */
const { refundedAmount: _, ...cartWithoutRefund } = createCart();

// Each row holds the words for the title, the schema's name, the sample and the expected answer; a
// name that isn't a key of `schemas` doesn't compile. Some rows work as pairs: "Ada " is accepted
// in a stored `CartPax` but refused in `CreateCartPax`. For the account number, "DE00" plus 11
// characters passes and plus 10 fails. A bank code has 8 or 11 characters, so 10 fails, and its
// eighth can't be the letter O.
test.each<[string, keyof typeof schemas, unknown, boolean]>([
  ["no money at all", "Cart", createCart({ totalAmount: "0.00" }), true],
  ["seven digits of money", "Cart", createCart({ totalAmount: "1234567.89" }), true],
  ["money with a leading zero", "Cart", createCart({ totalAmount: "012.50" }), false],
  ["money with one decimal", "Cart", createCart({ redeemedAmount: "12.5" }), false],
  ["negative money", "Cart", createCart({ totalAmount: "-1.00" }), false],
  ["money without a whole part", "Cart", createCart({ totalAmount: ".50" }), false],
  ["one of the nine amounts missing", "Cart", cartWithoutRefund, false],
  ["an unknown state", "Cart", { ...createCart(), state: "LOST" }, false],
  ["a local time for a zoned one", "Cart", createCart({ created: "2026-05-01T10:00:00" }), false],
  ["any text for an agency", "Cart", createCart({ agencyId: "agency" }), true],
  ["a stored name with a blank", "CartPax", { id: "1", firstName: "Ada " }, true],
  ["a stored name of 30 letters", "CartPax", { id: "1", firstName: "a".repeat(30) }, false],
  ["an id of 37 characters", "cartId", "a".repeat(37), false],
  ["an unknown seat property", "CartSeatMapItem", { properties: ["SUNNY"] }, false],

  ["a language with underscore", "CreateCart", { ...newCart, localeId: "EN_gb" }, true],
  ["a language of three letters", "CreateCart", { ...newCart, localeId: "eng-GB" }, false],
  ["an agency of four digits", "CreateCart", { ...newCart, agencyId: "1234" }, false],
  ["an agency of nine digits", "CreateCart", { ...newCart, agencyId: "123456789" }, false],
  ["a name with a blank at its end", "CreateCartPax", { firstName: "Ada " }, false],
  ["four signs at the end of an id", "CreateCartPaxItem", { ...item, productId: "a====" }, false],
  ["a point inside an id", "CreateCartPaxItem", { ...item, productId: "a.b" }, false],
  ["a kind of 37 characters", "CreateCartPaxItem", { ...item, itemType: "a".repeat(37) }, false],
  ["two signs at the end of an id", "CreateCartPaxItem", item, true],

  ["no middle name any more", "UpdateCartPax", { middleName: null }, true],
  ["no first name any more", "UpdateAddress", { firstName: null }, false],
  ["no phone any more", "UpdateAddress", { phone: null }, true],
  ["two lines in one", "UpdateAddress", { addressLine1: "Main\nStreet" }, false],

  ["a usual address", "Address", address, true],
  ["a country in small letters", "Address", { ...address, countryId: "de" }, false],
  ["a phone number in groups", "Address", { ...address, phone: "012/345-678" }, true],
  ["two blanks in a phone number", "Address", { ...address, phone: "+12  345" }, false],
  ["brackets in a phone number", "Address", { ...address, phone: "(012) 345" }, false],
  ["26 characters of phone", "Address", { ...address, phone: "1".repeat(26) }, false],
  ["text for an e-mail address", "Address", { ...address, email: "at home" }, false],

  ["13 digits", "PaymentMethodDirectDebit", { ...directDebit, iban: "DE0012345678901" }, true],
  ["12 digits", "PaymentMethodDirectDebit", { ...directDebit, iban: "DE001234567890" }, false],
  ["8 characters", "PaymentMethodDirectDebit", { ...directDebit, bic: "ABCDDE2A" }, true],
  ["10 characters", "PaymentMethodDirectDebit", { ...directDebit, bic: "ABCDDE2AXX" }, false],
  ["an O at the end", "PaymentMethodDirectDebit", { ...directDebit, bic: "ABCDDE2O" }, false],

  ["a conflict's time", "DetailedError", conflict, true],
  ["a zone", "DetailedError", { ...conflict, timestamp: "2026-05-01T10:00:00Z" }, false],
])("%s in a record %s", (_, name, value, isAccepted) => {
  // The seat row gives only `properties`. Without these required fields it would be refused for
  // what is missing, and the unknown property would go untested.
  const fields = name === "CartSeatMapItem" ? { ...item, id: "1", price: "1" } : {};
  // The `cartId` row is plain text and must stay so: spreading it would make an object of single
  // characters, refused whatever its length. The row's own values come last and win over the
  // filled-in ones.
  const record = typeof value === "string" ? value : { ...fields, ...(value as object) };
  expect(schemas[name].safeParse(record).success).toBe(isAccepted);
});

// Here the account number is required, while in a direct debit payment it is optional. The bank
// code "ABCDDE1A" fails because the seventh place takes 2 to 9 or a capital letter.
test.each([
  ["blanks between groups", account, true],
  ["two blanks in a number", { ...account, iban: "DE00 1234  5678 9012" }, false],
  ["a blank after the number", { ...account, iban: `${account.iban} ` }, false],
  ["a blank after the name", { ...account, accountHolder: "Ada " }, false],
  ["a 1 in seventh place", { ...account, bic: "ABCDDE1A" }, false],
  ["no account number", { accountHolder: "Ada" }, false],
])("a passenger's bank account with %s", (_, value, isAccepted) => {
  // `safeParse` reports a refusal as `success: false` instead of throwing, so rows that expect a
  // refusal need no error handling.
  const { success } = checkoutSchemas.UpdateCheckoutBankAccount.safeParse(value);
  expect(success).toBe(isAccepted);
});

// An empty order passes, so no declared field of it is required. A price may be negative here, as
// in a refund of "-12.50", which the cart's `money` would refuse, but it still needs two decimals.
// An address in an order also needs its `addressType`.
test.each<[string, keyof typeof orderSchemas, object, boolean]>([
  ["nothing in it", "Order", {}, true],
  ["an address of no type", "Order", { customerAddress: address }, false],
  ["an address", "Order", { customerAddress: { ...address, addressType: "Customer" } }, true],
  ["a refund", "OrderItem", { objectType: "Flight", price: "-12.50" }, true],
  ["one decimal", "OrderItem", { objectType: "Flight", price: "12.5" }, false],
  ["a flight id", "OrderFlightItem", { objectType: "Flight", flightId: "QV==" }, true],
  ["a wrong flight id", "OrderFlightItem", { objectType: "Flight", flightId: "QV====" }, false],
])("an order with %s", (_, name, value, isAccepted) => {
  expect(orderSchemas[name].safeParse(value).success).toBe(isAccepted);
});
