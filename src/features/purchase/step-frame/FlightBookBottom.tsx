/** What a purchase step puts into the area at the bottom. */
export { StepBottom as FlightBookBottom } from "@/ui/navigation/flow/StepBottom";
