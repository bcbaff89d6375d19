import { recordFailure } from "@/services/platform/logging";

import { readCredentials } from "./credentials";
import { signInOrSignUp } from "./signInOrSignUp";

/** Makes an account when there is none; an existing one isn't signed in again. */
export async function ensureOAuthUser(): Promise<void> {
  if (!(await readCredentials())) {
    await recordFailure("createAndSaveNewOAuthUser", signInOrSignUp);
  }
}
