/** The ways to pay that the app knows, as the cart and checkout services call them. */
export const PaymentMethodType = {
  CreditCard: "PaymentMethodCreditCard",
  BankTransfer: "PaymentMethodBankTransfer",
  Sepa: "PaymentMethodDirectDebit",
} as const;
export type PaymentMethodType = (typeof PaymentMethodType)[keyof typeof PaymentMethodType];
