import { startSandbox } from "../../sandbox";
import { ensureBrowserBuild } from "../lib/browserBuild";

/** Builds the developers' page of all components and serves it together with the sandbox. */
const showComponents = async () => {
  const port = Number(process.env.PORT ?? 8081);
  const staticFolder = await ensureBrowserBuild("component-page");
  await startSandbox({ port, staticFolder });
  console.log(`ready at http://localhost:${port}`);
};

void showComponents();
