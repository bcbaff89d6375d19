/*
 * Searches the source files for text keys and reports those that the built-in English texts lack.
 * The texts are first flattened into a set of keys; then each source is scanned with regular
 * expressions, its templates are spelt out into possible keys, and these are looked up. Since
 * nothing is parsed, what can't be worked out becomes a star that matches any text. The misspelt
 * samples prove that the search still finds mistakes, without which an empty result would mean
 * little.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { FeatureScreens } from "@/config/featureSwitches";
import { ModalScreen, StackScreen, TabScreen } from "@/navigation/routeNames";
import { allTexts } from "../testing/allTexts";
import type { TextTable } from "./types";

const sourceFolder = join(__dirname, "..", "..");
const CONTENT = "translationBundle";

/** Also the name of a group counts, which is completed where the text is asked for. */
const listKeys = (texts: TextTable, group = ""): string[] =>
  Object.entries(texts).flatMap(([name, text]) => {
    const key = group + name;
    // A counted text is asked for without its ending, so "bags_one" also enters the list as
    // "bags".
    return typeof text === "object"
      ? [key, ...listKeys(text, `${key}:`)]
      : [key, key.replace(/_one$/, "")];
  });

const contentGroups = allTexts.en[CONTENT] ?? {};
/** Only built-in ones: the content service may not answer. */
const keys = new Set(listKeys(allTexts.en));
/**
 * One key to a line: with the "m" flag a pattern has to fit a whole line, and as a dot doesn't
 * match a line break, a star stays within one key.
 */
const keyList = [...keys].join("\n");

/** A star stands for any text. */
const exists = (key: string) => {
  // Dots and slashes count as separators too: "translationBundle:buttons/edit" is looked up as
  // "translationBundle:buttons:edit". A separator at the end is dropped, which leaves the name of
  // a group.
  const path = key.replace(/[./]/g, ":").replace(/:$/, "");
  if (!path.includes("*")) return keys.has(path);
  const pattern = path.split("*").map(RegExp.escape).join(".+");
  return new RegExp(`^${pattern}$`, "m").test(keyList);
};

/**
 * Answers with the first capturing group of each match, so a pattern given here must not capture
 * anything before the part that is wanted.
 */
const findAll = (source: string, pattern: RegExp) =>
  [...source.matchAll(pattern)].map(([, found = ""]) => found);

/**
 * Puts what a file's own names can stand for and both answers of a question into its templates, and a
 * star for the rest.
 */
const spellOut = (template: string, names: Map<string, string[]>): string[] => {
  // Takes the first placeholder only: a bare name, a question with two quoted answers, or anything
  // else. The recursion below resolves the next one, so two placeholders with two texts each give
  // four keys.
  const [place, name = "", yes, no] =
    template.match(/\$\{(?:(\w+)|[^}]*\? "([^"]*)" : "([^"]*)"|[^}]*)\}/) ?? [];
  if (place === undefined) return [template];
  const texts = yes === undefined || no === undefined ? (names.get(name) ?? ["*"]) : [yes, no];
  return texts.flatMap((text) =>
    spellOut(
      template.replace(place, () => text),
      names,
    ),
  );
};

/** Where the short keys of a file may lie: in what its hooks name, otherwise in "general". */
const findPrefixes = (code: string) => {
  const hooks = findAll(code, /useTranslation\(([^)]*)\)/g);
  return (hooks.length > 0 ? hooks : [""]).flatMap((hook) => {
    // Quoted words after the first may be further namespaces or a key prefix, so both readings are
    // kept: "general" followed by "form" gives general, form and general:form.
    const [namespace = "general", ...others] = findAll(hook, /"(\w+)"/g);
    return [namespace, ...others, ...others.map((prefix) => `${namespace}:${prefix}`)];
  });
};

/** A parameter or a field that is one of several texts. */
const UNION = /(\w+):\s*\|?\s*("\w+"(?:\s*\| "\w+")+)/g;

/** A text or a template within one line. */
const TEXT = '["`]((?:[^"`$\\n]|\\$\\{[^`{}]*\\})*)["`]';

const findWrongKeys = (source: string) => {
  // Module paths with slashes would otherwise pass for content keys.
  const code = source.replace(/^(import|export) [^;]* from ".*";$/gm, "");
  // In a file that asks for content texts, any literal shaped like "group/name" is checked;
  // elsewhere only one whose first part is a built-in group, so that other paths aren't reported.
  const asksContent = /useCmsTranslation|getTranslationKeyFromCmsKey/.test(code);
  const prefixes = findPrefixes(code);
  // Files import this name, so its value can't be found in their own code.
  const names = new Map([["OPTIMIZELY_NAMESPACE", [CONTENT]]]);
  for (const [, name = "", union = ""] of code.matchAll(UNION)) {
    names.set(name, findAll(union, /"(\w+)"/g));
  }
  // Runs in source order, so a constant can use the unions and the constants above it. With TEXTS
  // set to "oci:success", the template for its title becomes "oci:success:title".
  for (const [, name = "", text = ""] of code.matchAll(new RegExp(`const (\\w+) = ${TEXT}`, "g"))) {
    names.set(name, spellOut(text, names));
  }
  const find = (before = "") =>
    findAll(code, new RegExp(before + TEXT, "g")).flatMap((text) => spellOut(text, names));

  const literals = find();
  // The key may be the first argument itself or either answer of a question there, hence three
  // patterns.
  const asked = [
    ...find("\\bt\\(\\s*"),
    ...find('\\bt\\([^"`(),]+\\? '),
    ...find('\\bt\\([^"`(),]+\\? "[^"]+" : '),
  ];
  // Functions whose names begin with "translate" may put something in front of the key, so it is
  // enough that some key ends with it.
  const completed = find("\\btranslate\\w*\\(\\s*");

  return [
    ...literals.filter((key) => {
      // With an unknown namespace a literal is reported only if the rest is the end of a real key:
      // "genral:continue" is, because "general:continue" exists. One that already starts at a
      // group, without its namespace, passes.
      const [, namespace = "", path] = key.match(/^(\w+):([\w.:*-]+)$/) ?? [];
      if (!path || exists(key)) return false;
      // A misspelt namespace leaves the rest of the key right.
      return (
        namespace in allTexts.en ||
        (/^[^*]+$/.test(path) && exists(`*:${path}`) && !exists(`*:${key}`))
      );
    }),
    ...literals.filter(
      (key) =>
        /^[a-z]\w*(\/[\w*]+)+$/.test(key) &&
        (asksContent || (key.split("/", 1)[0] ?? "") in contentGroups) &&
        !exists(`${CONTENT}:${key}`),
    ),
    ...asked.filter(
      (key) =>
        !exists(key) &&
        !(key.includes("/") ? [CONTENT] : prefixes).some((prefix) => exists(`${prefix}:${key}`)),
    ),
    ...completed.filter((key) => !exists(key) && !exists(`*${key}`)),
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
  'const label = "gneral:continue";',
  'useTranslation("oci"); t("continue")',
  't(isLast ? "continue" : "continu")',
  `t(\`rotues:\${name}\`)`,
  `t(\`general:pasenger_\${type}_age\`)`,
  `const TEXTS = "oci:success"; t(\`\${TEXTS}:titel\`)`,
  `(name: "done" | "doen") => t(\`general:\${name}\`)`,
  'translate("titel")',
])("a misspelt key is found: %s", (source) => {
  expect(findWrongKeys(source)).not.toEqual([]);
});

test("every key in the sources has its text", () => {
  // Test files are left out because samples such as the misspelt keys above would be reported.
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
  // These keys are put together from the screen's name, so each one is looked up here by its full
  // name.
  expect(screens.filter((screen) => !exists(`general:unhandled_navigate_${screen}`))).toEqual([]);
});

test("every screen has its title", () => {
  const screens = [TabScreen, StackScreen, ModalScreen].flatMap((names) => Object.values(names));
  expect(screens.filter((screen) => !exists(`routes:${screen}`))).toEqual([]);
});
