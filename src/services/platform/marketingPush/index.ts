export { marketingPush } from "./marketingPush";
