/*
 * Walks through the text nodes of the page and measures them with ranges, for words split over
 * lines and for text above or below its button.
 */
import type { Page } from "playwright-core";

/** Every shown text that reaches over the edge of its button, or has a word broken inside. */
export const findSqueezedTexts = (page: Page) =>
  page.evaluate(() => {
    const isBroken = (text: Text) => {
      // Spaces, slashes and dashes are allowed break points, so A/B counts as two words.
      const words = text.data.match(/[^\s/–-]+/g) ?? [];
      let end = 0;
      return words.some((word) => {
        const range = document.createRange();
        // Searching from the last end finds a repeated word at its own place.
        const start = text.data.indexOf(word, end);
        end = start + word.length;
        range.setStart(text, start);
        range.setEnd(text, end);
        return range.getClientRects().length > 1;
      });
    };
    const isOverEdge = (text: Text) => {
      const button = text.parentElement?.closest("[role=button], [role=tab], button");
      if (!button) return false;
      const range = document.createRange();
      range.selectNode(text);
      const [inner, outer] = [range.getBoundingClientRect(), button.getBoundingClientRect()];
      // One pixel of overlap is tolerated.
      return inner.top < outer.top - 1 || inner.bottom > outer.bottom + 1;
    };

    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const texts: string[] = [];
    while (walker.nextNode()) {
      const text = walker.currentNode as Text;
      if (!text.parentElement?.matches("[dir=auto], [dir=auto] *")) continue;
      // Texts that aren't laid out have no boxes.
      if (text.parentElement.getClientRects().length === 0) continue;
      if (isBroken(text) || isOverEdge(text)) texts.push(text.data);
    }
    return texts;
  });
