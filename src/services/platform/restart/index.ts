export { restart } from "./restart";
