/*
 * Describes with zod the user actions of a checkout and the updates to them. The small records
 * come first because the actions use them while the module loads. Actions extend
 * checkoutUserAction and updates extend updateCheckoutUserAction, each adding its own fields.
 * Those fields are optional, so a record that lacks one still parses, whereas a value of the wrong
 * type fails. Only the bank account inside an update is stricter, as it requires a holder and an
 * IBAN.
 */
import { z } from "zod";

import { bic, currencyId, iban, money } from "../cart/fieldRules";
import {
  CheckoutPaymentFeeType,
  CheckoutPsd2Status,
  CheckoutTdsActionRequestCode,
} from "./enumerations";
import {
  checkoutUserAction,
  checkoutUserActionResponse,
  updateCheckoutUserAction,
} from "./records";

const response = checkoutUserActionResponse.optional();
/**
 * Accepts a missing value and an empty string, but not null.
 */
const text = z.string().optional();

/**
 * A loose object keeps keys that aren't listed, so additional fields survive parsing.
 */
export const checkoutDccOffer = z.looseObject({
  amount: money.optional(),
  currencyId: currencyId.optional(),
});

/**
 * A type that isn't among the values of CheckoutPaymentFeeType fails the parse, even though the
 * field may be missing.
 */
export const checkoutPaymentFee = z.looseObject({
  type: z.enum(CheckoutPaymentFeeType).optional(),
  amount: money.optional(),
  currencyId: currencyId.optional(),
});

export const checkoutBankAccount = z.looseObject({
  accountHolder: text,
  iban: iban.optional(),
  bic: bic.optional(),
});

export const checkoutTdsChallengeData = z.looseObject({
  bankUrl: text,
  bankParams: text,
  transactionId: text,
  returnUrl: text,
  actionRequestCode: z.enum(CheckoutTdsActionRequestCode).optional(),
});

/**
 * Shared by performTdsAuthentication and updatePerformTdsAuthentication, so a stricter field here
 * affects both directions.
 */
export const checkoutUpdatePaymentStatus = z.looseObject({
  reference: text,
  status: z.enum(CheckoutPsd2Status).optional(),
  transactionId: text,
  tdsVersion: text,
  responseJwt: text,
  errorMessage: text,
  errorObject: text,
});

export const acceptOrDeclineDcc = checkoutUserAction.extend({
  dccOffer: checkoutDccOffer.optional(),
  acceptResponse: response,
  declineResponse: response,
});

export const acceptOrDeclinePaymentFee = checkoutUserAction.extend({
  fee: checkoutPaymentFee.optional(),
  acceptResponse: response,
  declineResponse: response,
});

export const authorizeOrder = checkoutUserAction.extend({ authorizeResponse: response });

export const collectBankAccountData = checkoutUserAction.extend({
  executeResponse: response,
  bankAccount: checkoutBankAccount.optional(),
});

export const collectData = checkoutUserAction.extend({
  dataCollectionPageUrl: text,
  executeResponse: response,
});

export const performRedirectWithCallback = checkoutUserAction.extend({
  redirectUrl: text,
  executeResponse: response,
  callbackReceived: z.boolean().optional(),
});

export const performTdsAuthentication = checkoutUserAction.extend({
  paymentProvider: text,
  challengeData: checkoutTdsChallengeData.optional(),
  executeResponse: response,
  updatedPaymentStatus: checkoutUpdatePaymentStatus.optional(),
});

export const prepareRedirectWithCallback = checkoutUserAction.extend({
  executeResponse: response,
  callbackUrl: text,
});

export const prepareTdsAuthentication = checkoutUserAction.extend({
  paymentProvider: text,
  paymentProviderAuthenticationScriptUrl: text,
  paymentProviderBankParams: text,
  executeResponse: response,
  sessionId: text,
});

/** The account that a passenger gives for a direct debit. */
export const updateCheckoutBankAccount = z.looseObject({
  accountHolder: z.string().regex(/^\S+(?:\s+\S+)*$/),
  iban,
  bic: bic.optional(),
});

/**
 * The account may be left out, but one that is given must be complete except for the BIC. The
 * holder "Anna Berg" passes, while "" and " Anna" fail, because the pattern wants visible
 * characters at both ends.
 */
export const updateCollectBankAccountData = updateCheckoutUserAction.extend({
  bankAccount: updateCheckoutBankAccount.optional(),
});

export const updatePerformRedirectWithCallback = updateCheckoutUserAction.extend({
  callbackReceived: z.boolean().optional(),
});

export const updatePerformTdsAuthentication = updateCheckoutUserAction.extend({
  updatedPaymentStatus: checkoutUpdatePaymentStatus.optional(),
});

export const updatePrepareRedirectWithCallback = updateCheckoutUserAction.extend({
  callbackUrl: text,
});

export const updatePrepareTdsAuthentication = updateCheckoutUserAction.extend({ sessionId: text });
