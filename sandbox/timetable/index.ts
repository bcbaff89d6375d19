export { findRoute } from "./findRoute";
export { listConnections } from "./listConnections";
export { isOnSale, listDepartureDays } from "./listDepartureDays";
export { listFlights } from "./listFlights";
