export { keepAppFiles } from "./keepAppFiles";
