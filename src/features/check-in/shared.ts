export { useDeliveries } from "./delivery/useDeliveries";
export { useMissingAcceptanceCriteria } from "./delivery/useMissingAcceptanceCriteria";
export { CheckInAndBoardingPassButtons } from "./redirection/CheckInAndBoardingPassButtons";
export { useOciRedirection } from "./redirection/useOciRedirection";
export { usePeloraRedirection } from "./redirection/usePeloraRedirection";
export { usePageBridge } from "./web-check-in/usePageBridge";
