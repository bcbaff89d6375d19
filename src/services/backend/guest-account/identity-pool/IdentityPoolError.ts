/** The pool has answered and refuses; `code` is its own name for the reason, else the status. */
export class IdentityPoolError extends Error {
  override name = "IdentityPoolError";

  constructor(readonly code: string) {
    super(`The identity pool answered ${code}`);
  }

  /** There is no such account (any more), or it has another password. */
  get isUnknownAccount(): boolean {
    return this.code === "NotAuthorizedException" || this.code === "UserNotFoundException";
  }
}
