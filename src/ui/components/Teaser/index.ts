export { Teaser } from "./Teaser";
