import { isRecord } from "@/common/isRecord";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { logError } from "@/services/platform/logging";

const functionName = "getProductString";
let lastRead: { text: string; table?: Record<string, unknown> } | undefined;

/** A fare screen asks for dozens of names, so a value is read and, if unreadable, recorded only once. */
const readNames = (text: string) => {
  if (lastRead?.text === text) return lastRead.table;
  lastRead = { text };
  try {
    const table: unknown = JSON.parse(text);
    if (!isRecord(table)) throw new Error("Product strings are not a table");
    lastRead.table = table;
  } catch (error) {
    logError({ functionName, error });
  }
  return lastRead.table;
};

/** What the airline calls a product; nothing for a product that its table lacks. */
export const getProductString = (key: string, language: string): string | undefined => {
  const text = getConfigValue(ConfigValues.PRODUCT_STRINGS);
  if (!key || !language || !text) return "";
  const table = readNames(text);
  if (!table) return "";

  const names = table[language];
  const name = isRecord(names) ? names[key] : undefined;
  if (typeof name === "string") return name;
  logError({
    functionName,
    error: `Product string not found for product key: ${JSON.stringify(key)}`,
  });
  return undefined;
};
