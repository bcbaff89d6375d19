export { isOwnPage } from "./isOwnPage";
export { WebPage } from "./WebPage";
export type { WebPageHandle, WebPageProps, WebPageState } from "./WebPageProps";
