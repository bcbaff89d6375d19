import { z } from "zod";

import { conflict, failures, notFound, upstream } from "../cart/errors";
import { defineEndpoints } from "../typed-client/defineEndpoints";
import { BackendSystem } from "./enumerations";
import { createOrder, order, orderItem } from "./records";

/** The app itself places and reads no orders. */
export const orderEndpoints = defineEndpoints({
  getOrders: {
    method: "get",
    path: "/orders",
    queries: { referenceId: z.string(), backendSystem: z.enum(BackendSystem) },
    response: z.array(order),
    errors: { ...failures, ...notFound, ...upstream },
  },
  createOrder: {
    method: "post",
    path: "/orders",
    body: createOrder,
    response: order,
    errors: { ...failures, ...conflict, ...upstream },
  },
  getOrder: {
    method: "get",
    path: "/orders/:orderId",
    response: order,
    errors: { ...failures, ...notFound, ...upstream },
  },
  deleteOrder: {
    method: "delete",
    path: "/orders/:orderId",
    errors: { ...failures, ...notFound },
  },
  getOrderItems: {
    method: "get",
    path: "/orders/:orderId/items",
    queries: { itemIds: z.array(z.string()).optional() },
    response: z.array(orderItem),
    errors: { ...failures, ...notFound, ...conflict, ...upstream },
  },
  getOrderItem: {
    method: "get",
    path: "/orders/:orderId/items/:itemId",
    response: orderItem,
    errors: { ...failures, ...notFound, ...conflict, ...upstream },
  },
});
