export { createRandomKey } from "./createRandomKey";
export { createRandomUuid } from "./createRandomUuid";
