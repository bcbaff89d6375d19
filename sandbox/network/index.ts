export { bases, HUB } from "./flights";
export { measureDistance } from "./measureDistance";
export { findPlace, type Station, stations } from "./stations";
