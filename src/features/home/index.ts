export { importOldData } from "./old-data/importOldData";
