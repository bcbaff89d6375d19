export { GlyphIcon } from "./GlyphIcon";
export { type AnyIconName, Icon, type IconProps } from "./Icon";
