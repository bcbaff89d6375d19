/** What `MarkupTranslatedText` shows, as a plain text for screen readers. */
export const removeMarkup = (text: string): string => text.replace(/<\/?Bold>/g, "");
