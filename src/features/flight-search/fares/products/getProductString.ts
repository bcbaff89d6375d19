import { isRecord } from "@/common/isRecord";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { productStringsDefault } from "@/config/productStringsDefault";
import { logError } from "@/services/platform/logging";

type NamesByLanguage = Record<string, unknown>;

const functionName = "getProductString";
let lastRead: { text: string; table: NamesByLanguage } | undefined;

/** The built-in names stand in for a value that can't be read, and for languages that it lacks. */
const parseNames = (text: string): NamesByLanguage => {
  try {
    const table: unknown = JSON.parse(text);
    if (!isRecord(table)) throw new Error("Product strings are not a table");
    return { ...productStringsDefault, ...table };
  } catch (error) {
    logError({ functionName, error });
    return productStringsDefault;
  }
};

/** A fare screen asks for dozens of names, so a value is read and, if unreadable, recorded only once. */
const readNames = (text: string) => {
  if (lastRead?.text !== text) lastRead = { text, table: parseNames(text) };
  return lastRead.table;
};

/** What the airline calls a product; nothing for a product that its table lacks. */
export const getProductString = (key: string, language: string): string | undefined => {
  if (!key || !language) return "";
  const names = readNames(getConfigValue(ConfigValues.PRODUCT_STRINGS))[language];
  const name = isRecord(names) ? names[key] : undefined;
  if (typeof name === "string") return name;
  logError({
    functionName,
    error: `Product string not found for product key: ${JSON.stringify(key)}`,
  });
  return undefined;
};
