export { HUB } from "./flights";
export { measureDistance } from "./measureDistance";
export { type Station, stations } from "./stations";
