export { Deleteable } from "./Deleteable";
