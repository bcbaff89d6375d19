export { findRoute } from "./findRoute";
export { measureDistance } from "./measureDistance";
export { type Station, stations } from "./stations";
