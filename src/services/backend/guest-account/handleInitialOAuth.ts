import { recordFailure } from "@/services/platform/logging";

import { readCredentials } from "./credentials";
import { ensureOAuthUser } from "./ensureOAuthUser";
import { refreshOAuth } from "./refreshOAuth";

/** At every start: an existing account gets new tokens, a new installation its account. */
export async function handleInitialOAuth(): Promise<void> {
  if (await readCredentials()) {
    await recordFailure("refreshOAuth", refreshOAuth);
  } else {
    await ensureOAuthUser();
  }
}
