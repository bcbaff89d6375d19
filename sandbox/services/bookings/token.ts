const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString("base64url");

/** In the compact form of a signed token; nobody checks the signature. */
export const createToken = (recordLocator: string) =>
  [encode({ alg: "HS256" }), encode({ bookingReference: recordLocator }), "sandbox"].join(".");

export const readToken = (token = ""): unknown => {
  try {
    const [, payload = ""] = token.split(".");
    return JSON.parse(Buffer.from(payload, "base64url").toString()).bookingReference;
  } catch {
    return undefined;
  }
};
