import { html, raw } from "hono/html";
import { servicePaths } from "../../addresses";
import type { TextLanguage } from "../../texts";
import { getPageAddress, renderList, renderText } from "./renderTexts";
import { styles } from "./styles";
import type { WebsitePage } from "./WebsitePage";

const labels = {
  de: {
    nav: { baggage: "Gepäck", travelUpdates: "Aktuelles", faq: "Hilfe" },
    footer: { privacy: "Datenschutz", terms: "AGB", imprint: "Impressum" },
    helpful: "War diese Seite hilfreich?",
    yes: "Ja",
    no: "Nein",
    thanks: "Danke für Ihre Antwort!",
    cookies: "Wir verwenden Cookies, damit diese Website funktioniert.",
    accept: "In Ordnung",
  },
  en: {
    nav: { baggage: "Baggage", travelUpdates: "Updates", faq: "Help" },
    footer: { privacy: "Data protection", terms: "Terms", imprint: "Imprint" },
    helpful: "Was this page helpful?",
    yes: "Yes",
    no: "No",
    thanks: "Thank you for your answer!",
    cookies: "We use cookies to make this website work.",
    accept: "All right",
  },
};

/** The app hands over what its user has decided, and hears the answer to the question below the page. */
const script = `
  var consent = document.querySelector(".consent");
  consent.hidden = Boolean(window.UC_UI_USER_SESSION_DATA);
  consent.querySelector("button").onclick = function () { consent.hidden = true; };
  document.querySelectorAll("[data-helpful]").forEach(function (button) {
    button.onclick = function () {
      var answer = { page: document.body.dataset.page, helpful: button.dataset.helpful === "yes" };
      if (window.returnData) window.returnData(answer);
      button.parentElement.textContent = button.parentElement.dataset.thanks;
    };
  });
`;

const logo = raw(
  '<svg width="28" height="28" viewBox="0 0 28 28" aria-hidden="true"><circle cx="14" cy="14" r="14" fill="#f8ac00"/><path d="M5 17.5c5-.5 8.5-3 11-8l3.5-.8-2 6.3 5.5 1c-4.5 3.5-11 4.5-18 1.5z" fill="#111"/></svg>',
);

export const renderPage = (language: TextLanguage, name: string, page: WebsitePage) => {
  const label = labels[language];
  const link = ([target, text]: [string, string]) =>
    html`<a href="${getPageAddress(target, language)}">${text}</a>`;

  return html`<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${page.title} | Skarvo</title>
<style>${raw(styles)}</style>
</head>
<body data-page="${name}">
<header>
<a class="logo" href="${getPageAddress("home", language)}">${logo}Skarvo</a>
<nav>${Object.entries(label.nav).map(link)}</nav>
</header>
${page.picture ? html`<div class="picture" style="background-image: url(${servicePaths.photos}/${page.picture}.jpg)"></div>` : ""}
<main>
<h1>${page.title}</h1>
<p class="lead">${page.lead}</p>
${page.questions?.map(
  ({ question, answer }) =>
    html`<details><summary>${question}</summary><p>${renderText(answer, language)}</p></details>`,
)}
${page.table && html`<table>${page.table.map((row) => html`<tr>${row.map((cell) => html`<td>${cell}</td>`)}</tr>`)}</table>`}
${page.sections?.map(
  ({ heading, text, list }) => html`<section><h2>${heading}</h2>
${text?.map((paragraph) => html`<p>${renderText(paragraph, language)}</p>`)}${renderList(list, language)}</section>`,
)}
</main>
<footer>
<div data-thanks="${label.thanks}">${label.helpful}
<button type="button" data-helpful="yes">${label.yes}</button>
<button type="button" data-helpful="no">${label.no}</button></div>
<div>${Object.entries(label.footer).map(link)}</div>
</footer>
<div class="consent" role="region" aria-label="Cookies"><span>${label.cookies}</span><button type="button">${label.accept}</button></div>
<script>${raw(script)}</script>
</body>
</html>`;
};
