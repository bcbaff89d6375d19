/**
 * What a signed token in compact form says; undefined when it can't be read. The signature is not
 * checked: the content is good for a comparison, never as a proof.
 */
export function decodeToken(token: string): unknown {
  try {
    const [, payload = ""] = token.split(".");
    return JSON.parse(atob(payload.replace(/-/g, "+").replace(/_/g, "/")));
  } catch {
    return undefined;
  }
}
