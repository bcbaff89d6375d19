/*
 * Produces what the passport camera's folder needs from the machine font: the shapes of its marks
 * as JSON, then a JPEG of each test document. One page serves both steps, and the documents take
 * turns because each replaces the page's content.
 */
import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { projectRoot } from "../lib/project";
import { documents } from "./documents";
import { openFontPage } from "./openFontPage";
import { paintDocument } from "./paintDocument";
import { paintGlyphs } from "./paintGlyphs";

const folder = join(projectRoot, "src/services/platform/passportCamera");

const build = async () => {
  const { page, close } = await openFontPage();
  const glyphs = await paintGlyphs(page);
  writeFileSync(join(folder, "reader/glyphs.json"), `${JSON.stringify(glyphs, null, 2)}\n`);
  for (const document of documents) {
    const picture = await paintDocument(page, document);
    writeFileSync(join(folder, "testing", `${document.name}.jpg`), picture);
  }
  await close();
};

void build();
