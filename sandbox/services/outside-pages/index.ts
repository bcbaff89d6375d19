import { Hono } from "hono";
import { hostsFor } from "../../addresses";
import { type TextLanguage, toTextLanguage } from "../../texts";
import { type OutsidePage, renderPage } from "./renderPage";
import de from "./texts/de.json";
import en from "./texts/en.json";

const pages: Record<TextLanguage, Record<string, OutsidePage>> = { de, en };

/** Pages of others that the app leads to: each website is one page, whatever the path below it. */
export const createOutsidePages = () =>
  new Hono().get("/:site/*", (c) => {
    const { origin, pathname, search } = new URL(c.req.url);
    const { outside } = hostsFor(c.req.url);
    if (origin !== outside) return c.redirect(outside + pathname + search);

    const language = toTextLanguage(c.req.header("accept-language"));
    const page = pages[language][c.req.param("site")];
    return page ? c.html(renderPage(language, page)) : c.notFound();
  });
