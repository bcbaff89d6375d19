/** A glyph's picture is as wide as the space that its mark takes in a line. */
export const glyphSize = { columns: 12, rows: 18 };
