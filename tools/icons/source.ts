import { readFileSync } from "node:fs";
import { dirname, join } from "node:path";

const sourceFolder = dirname(require.resolve("@tabler/icons/package.json"));

export const readLicence = () => readFileSync(join(sourceFolder, "LICENSE"), "utf8");

/** The paths of one icon of the source set: of lines, or of areas when it lies in "filled/". */
export const readPaths = (name: string): string[] => {
  const file = name.includes("/") ? name : `outline/${name}`;
  const svg = readFileSync(join(sourceFolder, "icons", `${file}.svg`), "utf8");
  return [...svg.matchAll(/<path\b[^>]*?\sd="([^"]+)"[^>]*>/g)]
    .filter(([element]) => !element.includes('stroke="none"'))
    .map(([, path]) => path as string);
};
