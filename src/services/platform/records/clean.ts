import { cleanText, HIDDEN } from "./cleanText";
import { SecretDigest } from "./SecretDigest";
import { isPersonalKey, isPlainIdentifierKey, isServerDataKey } from "./sensitiveKeys";
import { isHttpError, summarizeHttpError } from "./summarizeHttpError";

const DEEPEST_LEVEL = 8;
const LONGEST_LIST = 100;
const LEFT_OUT = "…";

/**
 * Every record that leaves the app passes here. Credentials, tokens, names, booking codes,
 * document data and the bodies of server answers are hidden; a failed request keeps its status,
 * method, path and service code. The result is plain data without cycles. Cleaning twice does
 * no harm.
 */
export const clean = (value: unknown): unknown => {
  try {
    return cleanValue(value, []);
  } catch {
    // Getters and revoked drafts of the store may throw when they are read.
    return "unreadable value";
  }
};

const cleanValue = (value: unknown, parents: readonly object[]): unknown => {
  if (typeof value === "string") return cleanText(value);
  if (typeof value === "bigint") return cleanText(String(value));
  if (typeof value !== "object" || value === null) return value;
  if (parents.includes(value) || parents.length > DEEPEST_LEVEL) return LEFT_OUT;

  const path = [...parents, value];
  if (isHttpError(value)) return summarizeHttpError(value);
  if (Array.isArray(value)) {
    const shown = value.slice(0, LONGEST_LIST).map((element) => cleanValue(element, path));
    return value.length > LONGEST_LIST ? [...shown, LEFT_OUT] : shown;
  }
  if ("toJSON" in value && typeof value.toJSON === "function") {
    return cleanValue(value.toJSON(), path);
  }

  return Object.fromEntries(
    Object.entries(value)
      .slice(0, LONGEST_LIST)
      .map(([key, member]) => [key, cleanMember(key, member, path)]),
  );
};

const cleanMember = (key: string, member: unknown, path: readonly object[]): unknown => {
  const saysNothing = member === undefined || member === null || member === "";
  if (saysNothing || typeof member === "boolean") return member;
  if (member instanceof SecretDigest) return member.hex;
  if (isPersonalKey(key) || isServerDataKey(key)) return HIDDEN;
  if (isPlainIdentifierKey(key) && /^[a-z\d-]{1,40}$/i.test(String(member))) {
    return typeof member === "bigint" ? String(member) : member;
  }
  return cleanValue(member, path);
};
