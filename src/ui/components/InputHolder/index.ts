export { describeField } from "./describeField";
export { InputHolder, type InputHolderProps } from "./InputHolder";
export { type Refusal, RefusalContext } from "./refusal";
