/*
 * Builds the icon font and the files that go with it, and writes them into the design system's
 * folder, replacing what is there. One outliner serves both the glyphs and the vector table, and
 * the glyphs feed both the font and its JSON description, so names, code points and widths agree.
 */
import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { compress } from "wawoff2";
import { ICON_FONT_FAMILY } from "../../src/ui/design-system/icons/ICON_FONT_FAMILY";
import { EM, makeFont, makeGlyphs } from "./font";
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
  const font = makeFont(glyphs);
  write("icomoon.ttf", font);
  write("icomoon.woff2", await compress(font));
  // A width is written just for glyphs wider than the em; for the others the spread of false adds
  // nothing.
  writeJson("selection.json", {
    IcoMoonType: "selection",
    icons: glyphs.map(({ name, code, width }) => ({
      ...(width > EM && { icon: { width } }),
      properties: { name, code },
    })),
    height: EM,
    metadata: { name: ICON_FONT_FAMILY },
    preferences: { fontPref: { metadata: { fontFamily: ICON_FONT_FAMILY } } },
  });
  writeJson("vectorDrawings.json", makeVectorTable(outlineOf));
  write("LICENSE.txt", readLicence());
};

build();
