export * from "./flatColors";
export { Primitives } from "./Primitives";
export { type SpacingToken, Tokens } from "./Tokens";
