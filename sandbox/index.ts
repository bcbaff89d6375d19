export { createSandbox } from "./createSandbox";
export type { RecordedRequest } from "./recordRequests";
export { type RunningSandbox, startSandbox } from "./startSandbox";
export { listTrips, type TripOffer } from "./trips";
