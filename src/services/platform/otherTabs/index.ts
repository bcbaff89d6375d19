export { runInOneTab } from "./runInOneTab";
