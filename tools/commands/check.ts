/*
 * Runs the basic checks and, where there are any, the Jest tests lying in the same folders as
 * changed files. Git names the files, their folders are searched for tests, and the paths found go
 * to Jest as one more check. endWithSum comes last, once the checks have run.
 */
import { existsSync, readdirSync } from "node:fs";
import { dirname, join } from "node:path";
import { basicChecks } from "../lib/basicChecks";
import { projectRoot, runQuietly } from "../lib/project";
import { endWithSum, runChecks } from "../lib/runChecks";

const list = async (...args: string[]) => {
  const { ok, output } = await runQuietly("git", args);
  if (!ok) throw new Error(output);
  return output.split("\n").filter(Boolean);
};

/** What isn't committed yet; right after a commit, what that one has changed. */
const listChangedFiles = async () => {
  // git diff leaves out untracked files, so ls-files adds them. --relative makes the diff's paths
  // relative to the working folder, as those of ls-files are.
  const changed = [
    ...(await list("diff", "--name-only", "--relative", "HEAD")),
    ...(await list("ls-files", "--others", "--exclude-standard")),
  ];
  return changed.length > 0
    ? changed
    : list("show", "--name-only", "--relative", "--first-parent", "--format=", "HEAD");
};

/** Tests stand beside what they test. */
const listTestsBeside = (files: string[]) =>
  [...new Set(files.map(dirname))]
    .filter((folder) => existsSync(join(projectRoot, folder)))
    .flatMap((folder) =>
      readdirSync(join(projectRoot, folder))
        .filter((name) => /\.test\.tsx?$/.test(name))
        .map((name) => join(folder, name)),
    );

const check = async () => {
  const tests = listTestsBeside(await listChangedFiles());
  await runChecks({
    ...basicChecks,
    ...(tests.length > 0 && {
      "tests beside changed files": () => runQuietly("jest", ["--runTestsByPath", ...tests]),
    }),
  });
  endWithSum();
};

void check();
