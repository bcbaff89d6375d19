/*
 * Turns a name into a glyph name, and a glyph name into the character that stands for it.
 */
import { isKeyOfObject, isValueOfObject } from "@/common/objects";
import { type GlyphName, IconName, type IconNameMember } from "@/ui/design-system/icons/IconName";
import glyphSet from "@/ui/design-system/icons/selection.json";

/**
 * Built once on load, so that a lookup needs no search through the list.
 */
const characters = new Map(
  glyphSet.icons.map(({ properties: { name, code } }) => [name, String.fromCodePoint(code)]),
);

export const getCharacter = (glyphName: string) => characters.get(glyphName);

/** A glyph goes by its member name or by its own. */
export const getGlyphName = (name: string): GlyphName | undefined => {
  // Member names are tried first; a name in neither set gives undefined.
  if (isKeyOfObject(IconName, name)) return IconName[name as IconNameMember];
  return isValueOfObject(IconName, name) ? name : undefined;
};
