import { readCredentials } from "./credentials";
import { ensureOAuthUser } from "./ensureOAuthUser";
import { refreshOAuth } from "./refreshOAuth";

/** At every start: an existing account gets new tokens, a new installation its account. */
export async function handleInitialOAuth(): Promise<void> {
  if (await readCredentials()) {
    await refreshOAuth();
  } else {
    await ensureOAuthUser();
  }
}
