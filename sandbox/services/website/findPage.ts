import { type TextLanguage, toTextLanguage } from "../../texts";
import { pageAddresses } from "./pageAddresses";
import de from "./texts/de.json";
import en from "./texts/en.json";
import type { WebsitePage } from "./WebsitePage";

const pages: Record<TextLanguage, Record<string, WebsitePage>> = { de, en };

/** All markets other than the German one share the English pages. */
const withoutMarket = (path: string) =>
  path.replace(/^\/(de|eu|us|en)(?=\/|$)/, "").replace(/\/$/, "");

/** The page at a path below the website's address; `name` is missing when there is none. */
export const findPage = (path: string) => {
  const language = toTextLanguage(path.slice(1));
  const name =
    path === "" || path === "/"
      ? "home"
      : Object.keys(pageAddresses).find((key) => {
          const address = pageAddresses[key]?.[language];
          return address !== undefined && withoutMarket(address) === withoutMarket(path);
        });
  const page = pages[language][name ?? "notFound"];
  if (!page) throw new Error(`The page "${name}" has no texts in "${language}".`);
  return { language, name, page };
};
