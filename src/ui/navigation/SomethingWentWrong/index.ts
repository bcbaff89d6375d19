export { ErrorViewSize } from "./ErrorViewSize";
export { SomethingWentWrong, type SomethingWentWrongProps } from "./SomethingWentWrong";
