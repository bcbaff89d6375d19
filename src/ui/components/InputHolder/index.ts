export { InputHolder, type InputHolderProps } from "./InputHolder";
