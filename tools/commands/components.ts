import { join } from "node:path";
import { startSandbox } from "../../sandbox";
import { projectRoot, runQuietly } from "../lib/project";

/** Builds the developers' page of all components and serves it together with the sandbox. */
const showComponents = async () => {
  const port = Number(process.env.PORT ?? 8081);
  const staticFolder = join(projectRoot, "dist", "component-page");

  console.log("Building the component page …");
  const { ok, output } = await runQuietly(
    "expo",
    ["export", "--platform", "web", "--output-dir", staticFolder],
    {
      env: {
        EXPO_OVERRIDE_METRO_CONFIG: join(projectRoot, "tools", "component-page", "metro.config.js"),
        EXPO_NO_TELEMETRY: "1",
      },
    },
  );
  if (!ok) throw new Error(`The component page could not be built:\n${output}`);

  await startSandbox({ port, staticFolder });
  console.log(`ready at http://localhost:${port}`);
};

void showComponents();
