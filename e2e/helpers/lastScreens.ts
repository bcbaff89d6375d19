import { basename, join } from "node:path";
import type { BrowserContext } from "playwright-core";
import { projectRoot } from "../../tools/lib/project";

const TIME_FOR_SCREEN = 10_000;
const LONGEST_NAME = 150;

const keepsSteps = Boolean(process.env.TRACE);

export const recordSteps = async (context: BrowserContext) => {
  if (keepsSteps) await context.tracing.start({ screenshots: true, snapshots: true });
};

const nameFolder = () => {
  const { testPath = "", currentTestName = "" } = expect.getState();
  const name = `${basename(testPath, ".e2e.ts")} ${currentTestName}`.replace(/[^\p{L}\d]+/gu, "-");
  return join("dist", "failed", name.slice(0, LONGEST_NAME));
};

/** Keeps what the present journey's pages show, and with `TRACE=1` its steps. Gives the folder. */
export const keepLastScreens = async (contexts: BrowserContext[]) => {
  const folder = nameFolder();
  const getPath = (name: string) => join(projectRoot, folder, name);
  const pages = contexts.flatMap((context) => context.pages());
  // A page that has crashed has no screen any more.
  await Promise.allSettled(
    pages.map((page, index) =>
      page.screenshot({ path: getPath(`screen-${index + 1}.png`), timeout: TIME_FOR_SCREEN }),
    ),
  );
  if (keepsSteps) {
    await Promise.all(
      contexts.map((context, index) =>
        context.tracing.stop({ path: getPath(`steps-${index + 1}.zip`) }),
      ),
    );
  }
  return folder;
};

/** Between a failure's message and the lines that led to it, every report shows the text. */
export const addToMessage = (failure: unknown, text: string) => {
  if (!(failure instanceof Object) || !("stack" in failure)) return;
  failure.stack = String(failure.stack).replace(/(?=\n\s+at )|$/, `\n\n${text}`);
};
