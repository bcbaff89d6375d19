/** The names that open the cache keys of each service. */
export const QueryKeys = {
  Optimizely: "optimizely",
  Api: {
    Cart: "api.cart",
    Checkout: "api.checkout",
    Flight: "api.flight",
    FlightOffer: "api.flightOffer",
    FlightSearch: "api.flightSearch",
    Masterdata: "api.masterdata",
    Order: "api.order",
    Delivery: "api.delivery",
    Logging: "api.logging",
    PushNotifications: "api.pushNotifications",
  },
} as const;
