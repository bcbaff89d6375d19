/*
 * Joins the checkout's own schemas with those it shares with the cart into one lookup by the
 * service's record names. Some names occur in the cart's lookup as well but can mean another
 * schema: `CreatePaymentMethodCreditCard` is only the base there, while here it checks the fields
 * of a stored card. A caller must therefore take the lookup of the service it talks to. User
 * actions come in pairs, one schema for what the service asks and one for the answer.
 */
import { z } from "zod";

import { idText } from "../cart/fieldRules";
import * as cartPayment from "../cart/paymentRecords";
import { cmsKeyList, detailedError } from "../cart/records";
import { basicError, errorBody } from "../errorRecords";
import * as enumerations from "./enumerations";
import * as payment from "./paymentRecords";
import * as records from "./records";
import * as actions from "./userActionRecords";

/**
 * Stands for the kinds that add no checked fields, and for creating a bank transfer. The stored
 * bank transfer, cards and direct debit have their own schemas, so their fields are checked under
 * those names.
 */
const { paymentMethod } = cartPayment;
/**
 * Serves the answers that consist of a type and a state alone, such as accepting a fee: `{
 * userActionType: "x", state: "ACCEPTED" }` is complete. Answers that carry more, such as bank
 * account data, use their own schemas from `userActionRecords`. The base would let such data
 * through unchecked, because it is loose.
 */
const { updateCheckoutUserAction } = records;
/**
 * The same states are valid for reading and for updating, so the schema also takes
 * "AWAIT_RESPONSE" in an answer. Which change of state makes sense isn't decided here.
 */
const userActionState = z.enum(enumerations.CheckoutUserActionState);
/**
 * Shared by the stored and the update name. The match is exact, so "success" in small letters
 * fails.
 */
const psd2Status = z.enum(enumerations.CheckoutPsd2Status);

/** All records of the checkout service by the names that the service gives them. */
export const schemas = {
  checkoutId: idText,
  Checkout: records.checkout,
  CheckoutState: z.enum(enumerations.CheckoutState),
  CheckoutFee: records.checkoutFee,
  CheckoutConflict: records.checkoutConflict,
  CreateCheckout: records.createCheckout,
  CmsKeyList: cmsKeyList,

  CreatePaymentMethod: paymentMethod,
  CreatePaymentMethodAgencyCollection: paymentMethod,
  CreatePaymentMethodBankTransfer: paymentMethod,
  CreatePaymentMethodCreditCard: payment.createPaymentMethodCreditCard,
  CreatePaymentMethodCreditCardDcc: payment.createPaymentMethodCreditCardDcc,
  CreatePaymentMethodDirectDebit: cartPayment.paymentMethodDirectDebit,
  CreatePaymentMethodNoPayment: paymentMethod,
  PaymentMethod: paymentMethod,
  PaymentMethodAgencyCollection: paymentMethod,
  PaymentMethodBankTransfer: cartPayment.paymentMethodBankTransfer,
  PaymentMethodCreditCard: cartPayment.paymentMethodCreditCard,
  PaymentMethodCreditCardDcc: cartPayment.paymentMethodCreditCardDcc,
  PaymentMethodDirectDebit: cartPayment.paymentMethodDirectDebit,
  PaymentMethodNoPayment: paymentMethod,

  CheckoutUserAction: records.checkoutUserAction,
  CheckoutUserActionState: userActionState,
  CheckoutUserActionResponse: records.checkoutUserActionResponse,
  CheckoutAcceptOrDeclineDccUserAction: actions.acceptOrDeclineDcc,
  CheckoutAcceptOrDeclinePaymentFeeUserAction: actions.acceptOrDeclinePaymentFee,
  CheckoutAuthorizeOrderUserAction: actions.authorizeOrder,
  CheckoutCollectBankAccountDataUserAction: actions.collectBankAccountData,
  CheckoutCollectDataUserAction: actions.collectData,
  CheckoutPerformRedirectWithCallbackUserAction: actions.performRedirectWithCallback,
  CheckoutPerformTdsAuthenticationUserAction: actions.performTdsAuthentication,
  CheckoutPrepareRedirectWithCallbackUserAction: actions.prepareRedirectWithCallback,
  CheckoutPrepareTdsAuthenticationUserAction: actions.prepareTdsAuthentication,
  CheckoutDccOffer: actions.checkoutDccOffer,
  CheckoutPaymentFee: actions.checkoutPaymentFee,
  CheckoutPaymentFeeType: z.enum(enumerations.CheckoutPaymentFeeType),
  CheckoutBankAccount: actions.checkoutBankAccount,
  CheckoutTdsChallengeData: actions.checkoutTdsChallengeData,
  CheckoutTdsActionRequestCode: z.enum(enumerations.CheckoutTdsActionRequestCode),
  CheckoutUpdatePaymentStatus: actions.checkoutUpdatePaymentStatus,
  CheckoutPsd2Status: psd2Status,

  UpdateCheckoutUserAction: updateCheckoutUserAction,
  UpdateCheckoutUserActionState: userActionState,
  UpdateCheckoutAcceptOrDeclineDccUserAction: updateCheckoutUserAction,
  UpdateCheckoutAcceptOrDeclinePaymentFeeUserAction: updateCheckoutUserAction,
  UpdateCheckoutAuthorizeOrderUserAction: updateCheckoutUserAction,
  UpdateCheckoutCollectBankAccountDataUserAction: actions.updateCollectBankAccountData,
  UpdateCheckoutCollectDataUserAction: updateCheckoutUserAction,
  UpdateCheckoutPerformRedirectWithCallbackUserAction: actions.updatePerformRedirectWithCallback,
  UpdateCheckoutPerformTdsAuthenticationUserAction: actions.updatePerformTdsAuthentication,
  UpdateCheckoutPrepareRedirectWithCallbackUserAction: actions.updatePrepareRedirectWithCallback,
  UpdateCheckoutPrepareTdsAuthenticationUserAction: actions.updatePrepareTdsAuthentication,
  UpdateCheckoutBankAccount: actions.updateCheckoutBankAccount,
  UpdateCheckoutUpdatePaymentStatus: actions.checkoutUpdatePaymentStatus,
  UpdateCheckoutPsd2Status: psd2Status,

  BasicError: basicError,
  ErrorBody: errorBody,
  DetailedError: detailedError,
};
