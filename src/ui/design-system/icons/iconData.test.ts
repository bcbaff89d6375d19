/*
 * Checks that the icon names in code have something to draw. For the font it reads the binary
 * tables itself: the character map leads from a code point to a glyph, and the glyph's offsets
 * tell whether it has an outline. For the vector icons it looks into their path data.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { ArvoIcons } from "./ArvoIcons";
import { IconName } from "./IconName";
import selection from "./selection.json";
import { vectorDrawings } from "./vectorDrawings";

/** The code points for which the font has an outline. */
const readDrawnCodePoints = (file: Buffer) => {
  // The table directory starts at byte 12 with 16 bytes per table: the tag comes first, the offset
  // in the file 8 bytes later.
  const tables = new Map<string, number>();
  for (let index = 0; index < file.readUInt16BE(4); index++) {
    const record = 12 + index * 16;
    tables.set(file.toString("latin1", record, record + 4), file.readUInt32BE(record + 8));
  }
  const tableAt = (tag: string) => {
    const offset = tables.get(tag);
    if (offset === undefined) throw new Error(`The font has no table "${tag}"`);
    return offset;
  };
  // The `head` table says whether `loca` holds 32-bit offsets or halved 16-bit ones. The halved
  // ones needn't be doubled, as they are only compared with each other.
  const hasLongOffsets = file.readInt16BE(tableAt("head") + 50) === 1;
  const outlineOffset = (glyph: number) =>
    hasLongOffsets
      ? file.readUInt32BE(tableAt("loca") + glyph * 4)
      : file.readUInt16BE(tableAt("loca") + glyph * 2);

  const cmap = tableAt("cmap");
  const subtables = Array.from(
    { length: file.readUInt16BE(cmap + 2) },
    (_, index) => cmap + file.readUInt32BE(cmap + 8 + index * 8),
  );
  // Format 12 lists ranges of code points, each with its first code, last code and first glyph.
  // Other formats are laid out differently and can't be read by the loop below.
  const groups = subtables.find((offset) => file.readUInt16BE(offset) === 12);
  if (groups === undefined) throw new Error("The font has no character map in groups");

  const drawn = new Set<number>();
  for (let index = 0; index < file.readUInt32BE(groups + 12); index++) {
    const group = groups + 16 + index * 12;
    const [first, last, glyph] = [0, 4, 8].map((at) => file.readUInt32BE(group + at)) as [
      number,
      number,
      number,
    ];
    for (let code = first; code <= last; code++) {
      // Glyphs run in step with the codes: in a range from 100 with first glyph 7, code 102 has
      // glyph 9.
      const id = glyph + code - first;
      // A glyph ends where the next one starts, so equal offsets mean that it is empty, although
      // the font maps the code.
      if (outlineOffset(id + 1) > outlineOffset(id)) drawn.add(code);
    }
  }
  return drawn;
};

test("every glyph name has a code point with an outline in the font", () => {
  const drawn = readDrawnCodePoints(readFileSync(join(__dirname, "icomoon.ttf")));
  const codePoints = new Map(selection.icons.map(({ properties: { name, code } }) => [name, code]));
  // A name that the selection lacks falls back to code 0, so it is reported unless the font draws
  // something there.
  const missing = Object.values(IconName).filter((name) => !drawn.has(codePoints.get(name) ?? 0));
  expect(missing).toEqual([]);
});

test("every vector name has a drawing", () => {
  // Path data can't do without coordinates, so a drawing without a digit counts as empty, as does
  // a name without an entry.
  const empty = Object.values(ArvoIcons).filter((name) => {
    const { line = "", area = "" } = vectorDrawings[name] ?? {};
    return !/\d/.test(line + area);
  });
  expect(empty).toEqual([]);
});
