/** A secret's SHA-256 in hexadecimal digits: it may leave the app, the secret may not. */
export class SecretDigest {
  constructor(readonly hex: string) {}
}

export const digestSecret = async (secret: string): Promise<SecretDigest> => {
  const [{ sha256 }, { bytesToHex, utf8ToBytes }] = await Promise.all([
    import("@noble/hashes/sha2.js"),
    import("@noble/hashes/utils.js"),
  ]);
  return new SecretDigest(bytesToHex(sha256(utf8ToBytes(secret))));
};
