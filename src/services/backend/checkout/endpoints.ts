import { z } from "zod";

import { badGateway, conflict, failures, notFound } from "../cart/errors";
import { idText } from "../cart/fieldRules";
import { cmsKeyList } from "../cart/records";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import { checkout, checkoutUserAction, createCheckout, updateCheckoutUserAction } from "./records";

/** The app creates and loads checkouts, and gives them up by aborting their first user action. */
export const checkoutEndpoints = defineEndpoints({
  getCheckoutCmsKeys: {
    method: "get",
    path: "/checkoutCmsKeys",
    response: cmsKeyList,
    errors: failures,
  },
  createCheckout: {
    method: "post",
    path: "/checkouts",
    body: createCheckout,
    response: checkout,
    errors: { ...failures, ...notFound, ...conflict },
  },
  getCheckout: {
    method: "get",
    path: "/checkouts/:checkoutId",
    params: { checkoutId: idText },
    response: checkout,
    errors: { ...failures, ...notFound, ...conflict, ...badGateway },
  },
  deleteCheckout: {
    method: "delete",
    path: "/checkouts/:checkoutId",
    params: { checkoutId: idText },
    errors: { ...failures, ...badGateway },
  },
  getCheckoutUserActions: {
    method: "get",
    path: "/checkouts/:checkoutId/userActions",
    params: { checkoutId: idText },
    response: z.array(checkoutUserAction),
    errors: { ...failures, ...notFound },
  },
  getCheckoutUserAction: {
    method: "get",
    path: "/checkouts/:checkoutId/userActions/:checkoutUserActionId",
    params: { checkoutId: idText, checkoutUserActionId: idText },
    response: checkoutUserAction,
    errors: { ...failures, ...notFound },
  },
  updateCheckoutUserAction: {
    method: "patch",
    path: "/checkouts/:checkoutId/userActions/:checkoutUserActionId",
    params: { checkoutId: idText, checkoutUserActionId: idText },
    body: updateCheckoutUserAction,
    response: checkoutUserAction,
    errors: { ...failures, ...notFound, ...conflict },
  },
});
