/*
 * Builds the whole HTML document around a page's own content. The language picks the wording, and
 * the keys of the nav and footer labels double as page names that getPageAddress turns into links.
 * Shared styles and the consent script come first and the page's own are appended, so its style
 * rules win at equal specificity. The script stands at the end of the body, where the elements it
 * looks up already exist.
 */
import { html, raw } from "hono/html";
import type { TextLanguage } from "../../texts";
import { getPageAddress } from "./renderTexts";
import { styles } from "./styles";

/**
 * The html helper can return a promise as well as an escaped string, so both have to fit; the
 * empty string leaves a slot blank.
 */
type Markup = ReturnType<typeof html> | "";

interface Layout {
  language: TextLanguage;
  /** Told to the page's own scripts. */
  name: string;
  title: string;
  main: Markup;
  /** Between the header and the main part, as wide as the page. */
  banner?: Markup;
  /** Above the footer's links. */
  question?: Markup;
  ownStyles?: string;
  /**
   * Shares one script element and its global names with consentScript, which runs first: a second
   * `consent` here would change what the cookie button hides.
   */
  script?: string;
}

/**
 * A key added under nav or footer needs at least an English entry in pageAddresses, or
 * getPageAddress throws and no page in that language renders.
 */
const labels = {
  de: {
    nav: { baggage: "Gepäck", travelUpdates: "Aktuelles", faq: "Hilfe" },
    footer: { privacy: "Datenschutz", terms: "AGB", imprint: "Impressum" },
    cookies: "Wir verwenden Cookies, damit diese Website funktioniert.",
    accept: "In Ordnung",
  },
  en: {
    nav: { baggage: "Baggage", travelUpdates: "Updates", faq: "Help" },
    footer: { privacy: "Data protection", terms: "Terms", imprint: "Imprint" },
    cookies: "We use cookies to make this website work.",
    accept: "All right",
  },
};

/** The app hands over what its user has decided. */
const consentScript = `
  var consent = document.querySelector(".consent");
  consent.hidden = Boolean(window.UC_UI_USER_SESSION_DATA);
  consent.querySelector("button").onclick = function () { consent.hidden = true; };
`;

/**
 * Without raw, the html template would escape the SVG and show it as text.
 */
const logo = raw(
  '<svg width="28" height="28" viewBox="0 0 28 28" aria-hidden="true"><circle cx="14" cy="14" r="14" fill="#f8ac00"/><path d="M5 17.5c5-.5 8.5-3 11-8l3.5-.8-2 6.3 5.5 1c-4.5 3.5-11 4.5-18 1.5z" fill="#111"/></svg>',
);

/** What all pages of the website have around their own content. */
export const renderLayout = ({
  language,
  name,
  title,
  main,
  banner = "",
  question = "",
  ownStyles = "",
  script = "",
}: Layout) => {
  const label = labels[language];
  const link = ([target, text]: [string, string]) =>
    html`<a href="${getPageAddress(target, language)}">${text}</a>`;

  return html`<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title} | Skarvo</title>
<style>${raw(styles + ownStyles)}</style>
</head>
<body data-page="${name}">
<header>
<a class="logo" href="${getPageAddress("home", language)}">${logo}Skarvo</a>
<nav>${Object.entries(label.nav).map(link)}</nav>
</header>
${banner}
<main>${main}</main>
<footer>
${question}
<div>${Object.entries(label.footer).map(link)}</div>
</footer>
<div class="consent" role="region" aria-label="Cookies"><span>${label.cookies}</span><button type="button">${label.accept}</button></div>
<script>${raw(consentScript + script)}</script>
</body>
</html>`;
};
