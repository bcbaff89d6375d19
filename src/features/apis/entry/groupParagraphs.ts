/** One text for each block of the explanation. The English one has a paragraph more, in the third. */
export const groupParagraphs = (text: string, isEnglish: boolean): string[] => {
  const paragraphs = text.split("\n\n");
  if (isEnglish && paragraphs.length > 3) {
    paragraphs.splice(2, 2, paragraphs.slice(2, 4).join("\n"));
  }
  return paragraphs;
};
