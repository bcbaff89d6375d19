export { bases, HUB } from "./flights";
export { measureDistance } from "./measureDistance";
export { findPlace, findStation, type Station, stations } from "./stations";
