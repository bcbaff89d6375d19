import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { loadOutliner } from "../../icons/outline";
import { projectRoot } from "../../lib/project";
import { paintScene } from "./paintScene";
import { type Illustration, illustrations } from "./scenes";

const writeComponent = (
  { name, width, height, viewBox, testID, clip }: Illustration,
  shapes: ReturnType<typeof paintScene>,
) => {
  const indent = clip ? "      " : "    ";
  const paths = shapes.map(({ fill, path }) =>
    ["<Path", `  fill="${fill}"`, `  d="${path}"`, "/>"].map((text) => indent + text).join("\n"),
  );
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
      ]
    : paths;
  const attributes = [
    `width={${width}} height={${height}}`,
    viewBox && `viewBox="${viewBox}"`,
    'fill="none"',
    testID && `testID="${testID}"`,
    "{...props}",
  ];
  return `import { ${clip ? "ClipPath, Defs, G, " : ""}Path, Svg, type SvgProps } from "react-native-svg";

const ${name} = (props: SvgProps) => (
  <Svg ${attributes.filter(Boolean).join(" ")}>
${content.join("\n")}
  </Svg>
);

export default ${name};
`;
};

/** Makes the components anew that show the check-in's pictures. */
export const writeIllustrations = async () => {
  const outlineOf = await loadOutliner();
  for (const illustration of illustrations) {
    const shapes = paintScene(outlineOf, illustration.scene, illustration.viewBox ? 1 : 2);
    const file = join(projectRoot, "src/ui/illustrations", `${illustration.name}.tsx`);
    writeFileSync(file, writeComponent(illustration, shapes));
  }
};
