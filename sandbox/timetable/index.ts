export { findRoute } from "./findRoute";
export { listDepartureDays } from "./listDepartureDays";
export { listFlights } from "./listFlights";
