import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { FONT_FAMILY, makeFont, makeGlyphs, pathOf } from "./font";
import { loadOutliner } from "./outline";
import { readLicence } from "./source";
import { makeVectorTable } from "./vectorTable";

const folder = join(__dirname, "../../src/ui/design-system/icons");
const write = (name: string, content: string | Uint8Array) =>
  writeFileSync(join(folder, name), content);
const writeJson = (name: string, value: unknown) =>
  write(name, `${JSON.stringify(value, null, 2)}\n`);

const build = async () => {
  const outlineOf = await loadOutliner();
  const glyphs = makeGlyphs(outlineOf);
  write("icomoon.ttf", makeFont(glyphs));
  writeJson(
    "glyphCodePoints.json",
    Object.fromEntries(glyphs.map(({ name, code }) => [name, code])),
  );
  writeJson("selection.json", {
    IcoMoonType: "selection",
    icons: glyphs.map((glyph) => ({
      icon: { paths: [pathOf(glyph)], ...(glyph.width > 1024 && { width: glyph.width }) },
      properties: { name: glyph.name, code: glyph.code },
    })),
    height: 1024,
    metadata: { name: FONT_FAMILY },
    preferences: { fontPref: { metadata: { fontFamily: FONT_FAMILY } } },
  });
  writeJson("vectorDrawings.json", makeVectorTable(outlineOf));
  write("LICENSE.txt", readLicence());
};

build();
