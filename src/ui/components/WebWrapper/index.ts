export { WebWrapperComponent } from "./WebWrapperComponent";
