export { useTestCrash } from "./useTestCrash";
