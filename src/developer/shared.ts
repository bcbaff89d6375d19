export { useBillingContactDebugAutoFill } from "./auto-fill/useBillingContactDebugAutoFill";
export { usePassengerDebugAutoFill } from "./auto-fill/usePassengerDebugAutoFill";
