/*
 * Merges the recipe groups into one table. The Record type makes a glyph without a recipe a
 * compile error, while a key in two groups silently takes the later one.
 */
import type { GlyphName } from "../../../src/ui/design-system/icons/IconName";
import type { Recipe } from "../drawing";
import { brand } from "./brand";
import { controls } from "./controls";
import { journeys } from "./journeys";
import { luggage } from "./luggage";
import { payment } from "./payment";
import { people } from "./people";
import { plain } from "./plain";
import { seats } from "./seats";
import { travel } from "./travel";

export const glyphs: Record<GlyphName, Recipe> = {
  ...plain,
  ...brand,
  ...controls,
  ...journeys,
  ...luggage,
  ...payment,
  ...people,
  ...seats,
  ...travel,
};
