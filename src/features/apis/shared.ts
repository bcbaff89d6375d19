export { apisRequiredForBooking } from "./apisRequiredForBooking";
export { owesPassengerInformation } from "./owesPassengerInformation";
