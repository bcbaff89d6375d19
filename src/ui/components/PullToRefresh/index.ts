export { PullToRefresh } from "./PullToRefresh";
