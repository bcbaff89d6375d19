/*
 * Resolves an icon name to something drawable. Glyphs are tried first, so a name known to both
 * sources is drawn from the font; the vector drawings come second.
 */
import type { ColorValue, TextProps } from "react-native";
import { isKeyOfObject } from "@/common/objects";
import { logError } from "@/services/platform/logging";
import { type ArvoIconName, ArvoIcons } from "@/ui/design-system/icons/ArvoIcons";
import { vectorDrawings } from "@/ui/design-system/icons/vectorDrawings";
import { Glyph } from "./Glyph";
import { getGlyphName } from "./glyphs";
import { VectorIcon } from "./VectorIcon";

interface DrawingProps extends Omit<TextProps, "style"> {
  name: string;
  size: number;
  color: ColorValue;
}

/**
 * A name listed in ArvoIcons but without a drawing is logged here, while a name unknown to both
 * sources returns null earlier without a log.
 */
const getVectorDrawing = (name: ArvoIconName) => {
  if (isKeyOfObject(vectorDrawings, name)) return vectorDrawings[name];
  logError({
    functionName: "Icon>getSvgIconComponent",
    error: `Icon component not found for name: ${name}`,
  });
  return undefined;
};

/** Draws whatever the name stands for: a glyph, a vector drawing or nothing. */
export const Drawing = ({ name, ...props }: DrawingProps) => {
  const glyphName = getGlyphName(name);
  if (glyphName) return <Glyph {...props} name={glyphName} />;
  if (!isKeyOfObject(ArvoIcons, name)) return null;

  // Undefined passes through the && and renders nothing, so a missing drawing leaves a gap but no
  // crash.
  const drawing = getVectorDrawing(name);
  return drawing && <VectorIcon {...props} drawing={drawing} />;
};
