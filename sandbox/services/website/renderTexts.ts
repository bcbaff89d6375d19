/*
 * Resolves page names to addresses and turns the bracket links in texts into anchors, for
 * paragraphs and lists alike.
 */
import { html, raw } from "hono/html";
import { servicePaths } from "../../addresses";
import type { TextLanguage } from "../../texts";
import { pageAddresses } from "./pageAddresses";

export const getPageAddress = (name: string, language: TextLanguage) => {
  // A page without an address in the wanted language falls back to English: "fees" in German leads
  // to the English page.
  const address = pageAddresses[name]?.[language] ?? pageAddresses[name]?.en;
  if (!address) throw new Error(`The website has no page "${name}".`);
  return servicePaths.website + address;
};

/** A text with its links. */
export const renderText = (text: string, language: TextLanguage) =>
  text.split(/(\[[^\]]+\]\([^)]+\))/).map((part) => {
    // The split keeps the links because its pattern is captured: "See [fees](fees)." becomes "See
    // ", "[fees](fees)" and ".".
    const [, label, target = ""] = /^\[([^\]]+)\]\(([^)]+)\)$/.exec(part) ?? [];
    if (!label) return part;
    // A colon marks a full address, which stays as it is.
    const address = target.includes(":") ? target : getPageAddress(target, language);
    return html`<a href="${address}">${label}</a>`;
  });

export const renderList = (items: string[] = [], language: TextLanguage) =>
  items.length === 0
    ? raw("")
    : html`<ul>${items.map((item) => html`<li>${renderText(item, language)}</li>`)}</ul>`;
