import { type GlyphName, IconName } from "../../src/ui/design-system/icons/IconName";

/** The code points of these are fixed; the others follow in the table's order. */
const first: GlyphName[] = [
  "socials-x",
  "all-gone",
  "prev",
  "control-tower",
  "avatar",
  "next",
  "nonstop",
  "journey",
  "onestop",
  "outbound-onestop",
  "twostop",
  "outbound-twostop",
  "threestop",
  "outbound-threestop",
  "brand",
  "arrow-down",
  "avatar-infant",
  "bin",
  "pin",
  "sunrise",
  "avatar-baby",
  "luggage",
];

export const glyphOrder: GlyphName[] = [...new Set([...first, ...Object.values(IconName)])];
