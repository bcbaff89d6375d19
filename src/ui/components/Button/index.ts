export { Button, type ButtonProps } from "./Button";
export { ButtonWithClickLogging } from "./ButtonWithClickLogging";
export { BUTTON_HEIGHT, type ButtonSize } from "./buttonSizes";
export type { ButtonType } from "./createButtonColors";
