export { CheckInAndBoardingPassButtons } from "./redirection/CheckInAndBoardingPassButtons";
export { useOciRedirection } from "./redirection/useOciRedirection";
export { usePageBridge } from "./web-check-in/usePageBridge";
