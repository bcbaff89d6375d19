import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { FeatureScreens } from "@/config/featureSwitches";
import { servedTexts } from "../../../sandbox/texts";
import { resources } from ".";
import type { TextTable } from "./types";

const sourceFolder = join(__dirname, "..", "..");

/** Also the name of a group counts, which is completed where the text is asked for. */
const isIn = (texts: TextTable, path: string[]): boolean => {
  const [first = "", ...rest] = path.filter(Boolean);
  const found = texts[first] ?? texts[`${first}_one`];
  if (rest.length === 0) return found !== undefined;
  return typeof found === "object" && isIn(found, rest);
};

const builtIn: TextTable = resources.en ?? {};
const isBuiltIn = (key: string) => isIn(builtIn, key.split(/[:.]/));
/** A key of the content service, such as "buttons/edit". */
const isContent = (key: string) => isIn(servedTexts.en, key.split(/[:/]/));

const CONTENT_NAMESPACE = "translationBundle:";
const isFullKey = (key: string) =>
  isBuiltIn(key) ||
  (key.startsWith(CONTENT_NAMESPACE) && isContent(key.slice(CONTENT_NAMESPACE.length)));

const findAll = (source: string, pattern: RegExp) =>
  [...source.matchAll(pattern)].map(([, found = ""]) => found);

/** Where the short keys of a file may lie: in "general", and in what its hooks name. */
const findPrefixes = (code: string) =>
  findAll(code, /useTranslation\(([^)]*)\)/g).flatMap((hook) => {
    const [namespace = "general", ...others] = findAll(hook, /"(\w+)"/g);
    return [namespace, ...others, ...others.map((prefix) => `${namespace}:${prefix}`)];
  });

const findWrongKeys = (source: string) => {
  const code = source.replace(/^(import|export) [^;]* from ".*";$/gm, "");
  const asksContent = /useCmsTranslation|getTranslationKeyFromCmsKey/.test(code);
  const prefixes = ["general", ...findPrefixes(code)];
  const literals = findAll(code, /"([^"\n]*)"/g);
  const firstPart = (key: string) => key.split(/[:/]/, 1)[0] ?? "";

  return [
    ...literals.filter(
      (key) => /^\w+:[^|]+$/.test(key) && firstPart(key) in builtIn && !isFullKey(key),
    ),
    ...literals.filter(
      (key) =>
        /^[a-z]\w*(\/\w+)+$/.test(key) &&
        (asksContent || firstPart(key) in servedTexts.en) &&
        !isContent(key),
    ),
    ...findAll(code, /\bt\(\s*"([^"]+)"/g).filter(
      (key) =>
        !isFullKey(key) &&
        !isContent(key) &&
        !prefixes.some((prefix) => isBuiltIn(`${prefix}:${key}`)),
    ),
  ];
};

test.each([
  't("general:continu")',
  't("genral:continue")',
  't("continu")',
  'const TITLE_KEY = "oci:email_eror";',
  'useCmsTranslation(); t("buttons/edti")',
  'useCmsTranslation(); const titleKey = "buttosn/edit";',
  'const titleKey = "passportStep/titel";',
])("a misspelt key is found: %s", (source) => {
  expect(findWrongKeys(source)).not.toEqual([]);
});

test("every key in the sources has its text", () => {
  const files = readdirSync(sourceFolder, { recursive: true, encoding: "utf8" }).filter(
    (file) => /\.tsx?$/.test(file) && !/\.test\.|\/testing\/|^i18n\/resources/.test(file),
  );
  const wrong = files.flatMap((file) =>
    findWrongKeys(readFileSync(join(sourceFolder, file), "utf8")).map((key) => `${file}: ${key}`),
  );
  expect(wrong).toEqual([]);
});

test("every screen that can be switched off has its message", () => {
  const screens = Object.keys(FeatureScreens);
  expect(screens.filter((screen) => !isBuiltIn(`general:unhandled_navigate_${screen}`))).toEqual(
    [],
  );
});
