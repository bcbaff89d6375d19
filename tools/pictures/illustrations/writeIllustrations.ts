/*
 * Writes one React Native component file for each illustration. The outliner is loaded once, each
 * scene and its optional frame are painted to filled paths, and the text built from these replaces
 * the file of the picture's name under src/ui/illustrations.
 */
import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { loadOutliner } from "../../icons/outline";
import { projectRoot } from "../../lib/project";
import type { Illustration } from "./Illustration";
import { paintScene } from "./paintScene";
import { illustrations } from "./scenes";

type Shapes = ReturnType<typeof paintScene>;

const writePaths = (shapes: Shapes, indent: string) =>
  shapes.map(({ fill, path }) =>
    ["<Path", `  fill="${fill}"`, `  d="${path}"`, "/>"].map((text) => indent + text).join("\n"),
  );

const writeComponent = (
  { name, width, height, viewBox, testID, clip }: Illustration,
  shapes: Shapes,
  frame: Shapes,
) => {
  const paths = writePaths(shapes, clip ? "      " : "    ");
  // Frame shapes follow the clipped group and stay outside it; they are written only where there
  // is a clip.
  const content = clip
    ? [
        "    <Defs>",
        `      <ClipPath id="${name}">`,
        `        <Path d="${clip}" />`,
        "      </ClipPath>",
        "    </Defs>",
        `    <G clipPath="url(#${name})">`,
        ...paths,
        "    </G>",
        ...writePaths(frame, "    "),
      ]
    : paths;
  // Props come last, so a caller's width or testID wins over the one given here.
  const attributes = [
    `width={${width}} height={${height}}`,
    viewBox && `viewBox="${viewBox}"`,
    'fill="none"',
    testID && `testID="${testID}"`,
    "{...props}",
  ];
  return `import { ${clip ? "ClipPath, Defs, G, " : ""}Path, Svg, type SvgProps } from "react-native-svg";

const ${name} = (props: SvgProps) => (
  <Svg aria-hidden ${attributes.filter(Boolean).join(" ")}>
${content.join("\n")}
  </Svg>
);

export default ${name};
`;
};

/** Makes the components anew that show these pictures. */
export const writeIllustrations = async () => {
  const outlineOf = await loadOutliner();
  for (const illustration of illustrations) {
    const digits = illustration.viewBox ? 1 : 2;
    const shapes = paintScene(outlineOf, illustration.scene, digits);
    // A separate painting keeps frame and scene from cutting each other; an empty one yields no
    // shapes.
    const frame = paintScene(outlineOf, illustration.frame ?? [], digits);
    const file = join(projectRoot, "src/ui/illustrations", `${illustration.name}.tsx`);
    writeFileSync(file, writeComponent(illustration, shapes, frame));
  }
};
