import { ExtraItemComponent, type ExtraLine } from "./ExtraItemComponent";

interface ExtraLinesProps {
  lines: readonly ExtraLine[];
  /** Said in place of lines when there are none. */
  textWithoutLines: string;
}

export const ExtraLines = ({ lines, textWithoutLines }: ExtraLinesProps) =>
  lines.length > 0 ? (
    // biome-ignore lint/suspicious/noArrayIndexKey: passengers and extras may have the same names
    lines.map((line, index) => <ExtraItemComponent key={`pax-${index}`} {...line} />)
  ) : (
    <ExtraItemComponent name={textWithoutLines} suppressDivider />
  );
