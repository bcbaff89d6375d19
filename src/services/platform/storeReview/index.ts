export { storeReview } from "./storeReview";
export { triggerReview } from "./triggerReview";
