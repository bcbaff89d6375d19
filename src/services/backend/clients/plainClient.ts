import axios from "axios";

import { timeLimit } from "./timeLimit";
import { userAgentInterceptor } from "./userAgentInterceptor";

/** For absolute addresses made of the configuration's "api_url" and a path of `Api`. */
export const plainClient = axios;
Object.assign(plainClient.defaults, timeLimit);

/** Called once at start; earlier requests of the plain client go out without identification. */
export function addClientInterceptors(): void {
  plainClient.interceptors.request.use(userAgentInterceptor);
}
