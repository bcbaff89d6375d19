export { describeField } from "./describeField";
export { InputHolder, type InputHolderProps } from "./InputHolder";
