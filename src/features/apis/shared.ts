export { apisCompleted } from "./records/apisCompleted";
export { apisRequiredForBooking } from "./records/apisRequiredForBooking";
export { owesPassengerInformation } from "./records/owesPassengerInformation";
