export { keychain } from "./keychain";
