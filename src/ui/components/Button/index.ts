export { Button, type ButtonProps } from "./Button";
export { ButtonWithClickLogging } from "./ButtonWithClickLogging";
export type { ButtonSize } from "./buttonSizes";
export type { ButtonType } from "./createButtonColors";
