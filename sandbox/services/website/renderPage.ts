/*
 * Turns the data of a content page into markup and hands it to renderLayout, together with the
 * question whether the page helped. The parts of a page that are optional leave nothing behind
 * when they are absent. A click on yes or no reaches the app through window.returnData if that
 * exists, and the thanks replace the question either way.
 */
import { html } from "hono/html";
import { servicePaths } from "../../addresses";
import type { TextLanguage } from "../../texts";
import { renderLayout } from "./renderLayout";
import { renderList, renderText } from "./renderTexts";
import type { WebsitePage } from "./WebsitePage";

const labels = {
  de: {
    helpful: "War diese Seite hilfreich?",
    yes: "Ja",
    no: "Nein",
    thanks: "Danke für Ihre Antwort!",
  },
  en: {
    helpful: "Was this page helpful?",
    yes: "Yes",
    no: "No",
    thanks: "Thank you for your answer!",
  },
};

/** The app hears the answer to the question below the page. */
const script = `
  document.querySelectorAll("[data-helpful]").forEach(function (button) {
    button.onclick = function () {
      var answer = { page: document.body.dataset.page, helpful: button.dataset.helpful === "yes" };
      if (window.returnData) window.returnData(answer);
      button.parentElement.textContent = button.parentElement.dataset.thanks;
    };
  });
`;

/**
 * The name ends up in the body's data-page, from where the script reads it for its answer. Links
 * in square brackets work in answers, paragraphs and lists, which go through renderText; in the
 * lead and in table cells they would show as typed.
 */
export const renderPage = (language: TextLanguage, name: string, page: WebsitePage) => {
  const label = labels[language];

  // The thanks travel in data-thanks on the buttons' parent, so the script needs no wording of its
  // own.
  return renderLayout({
    language,
    name,
    title: page.title,
    script,
    banner: page.picture
      ? html`<div class="picture" style="background-image: url(${servicePaths.photos}/${page.picture}.jpg)"></div>`
      : "",
    main: html`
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
)}`,
    question: html`<div data-thanks="${label.thanks}">${label.helpful}
<button type="button" data-helpful="yes">${label.yes}</button>
<button type="button" data-helpful="no">${label.no}</button></div>`,
  });
};
