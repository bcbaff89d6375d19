export { WebWrapperButton } from "./WebWrapperButton";
export { WebWrapperComponent, type WebWrapperProps } from "./WebWrapperComponent";
