import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import type { Drawing } from "./drawing";

const sourceFolder = dirname(createRequire(import.meta.url).resolve("@tabler/icons/package.json"));

export const readLicence = () => readFileSync(join(sourceFolder, "LICENSE"), "utf8");

/** The layers of one icon of the source set; "filled/plane" is the solid "plane". */
export const readSource = (name: string): Drawing => {
  const isSolid = name.startsWith("filled/");
  const file = isSolid ? name : `outline/${name}`;
  const svg = readFileSync(join(sourceFolder, "icons", `${file}.svg`), "utf8");
  const paths = [...svg.matchAll(/<path\b[^>]*?\sd="([^"]+)"[^>]*>/g)]
    .filter(([element]) => !element.includes('stroke="none"'))
    .map(([, path]) => path as string);
  return paths.map((path) =>
    isSolid ? { kind: "area", path, width: 0 } : { kind: "line", path, width: 1.5 },
  );
};
