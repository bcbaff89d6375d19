export { apisRequiredForBooking } from "./records/apisRequiredForBooking";
export { owesPassengerInformation } from "./records/owesPassengerInformation";
