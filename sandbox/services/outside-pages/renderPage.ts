/*
 * Renders a small self-contained page from a site's texts. The html tag escapes the strings put
 * into it, so texts can't carry markup of their own, while the nested html pieces for picture and
 * posts are kept as they are.
 */
import { html } from "hono/html";
import { servicePaths } from "../../addresses";
import type { TextLanguage } from "../../texts";

export interface OutsidePage {
  /** Whose website it is. */
  site: string;
  /**
   * Serves as the heading and, followed by the site's name, as the title of the browser tab.
   */
  title: string;
  lead: string;
  /** An airport's picture above the title. */
  picture?: string;
  /**
   * Each becomes one list item, in the given order. An empty array leaves an empty list.
   */
  posts: string[];
}

/** Plain on purpose: nobody should take it for the website that it stands for. */
export const renderPage = (
  language: TextLanguage,
  { site, title, lead, picture, posts }: OutsidePage,
) => html`<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title} | ${site}</title>
<style>
  body { max-width: 640px; margin: 0 auto; padding: 0 20px 40px; color: #222; font: 16px/1.5 system-ui, sans-serif; }
  header { padding: 16px 0; color: #666; font-weight: 600; }
  img { display: block; width: 100%; height: 180px; border-radius: 12px; object-fit: cover; }
  h1 { margin: 24px 0 8px; font-size: 26px; line-height: 1.2; }
  ul { margin: 24px 0 0; padding: 0; list-style: none; }
  li { padding: 14px 0; border-top: 1px solid #ddd; }
</style>
</head>
<body>
<header>${site}</header>
${picture && html`<img src="${servicePaths.photos}/${picture}.jpg" alt="">`}
<h1>${title}</h1>
<p>${lead}</p>
<ul>${posts.map((post) => html`<li>${post}</li>`)}</ul>
</body>
</html>`;
