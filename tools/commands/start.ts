/*
 * Serves the browser build for the app's environment together with the sandbox, on PORT or else
 * 8080, then announces that port.
 */
import { startSandbox } from "../../sandbox";
import { announce } from "../lib/announce";
import { ensureBrowserBuild } from "../lib/browserBuild";
import { appEnvironment } from "../lib/project";

const start = async () => {
  const port = Number(process.env.PORT ?? 8080);
  const staticFolder = await ensureBrowserBuild(appEnvironment());
  await startSandbox({ port, staticFolder });
  announce(port);
};

void start();
