/** Nothing for a text that isn't JSON: the parser's own error would repeat a part of it. */
export const parseJson = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};
