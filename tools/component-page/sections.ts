import type { ComponentType } from "react";

type SectionModule = Record<string, ComponentType>;

interface ModuleContext {
  (path: string): SectionModule;
  keys: () => string[];
}

declare const require: { context: (folder: string, deep: boolean, files: RegExp) => ModuleContext };

const files = require.context("./sections", false, /\.tsx$/);

/** One section a file: the file's one export, under its name. */
export const sections = files
  .keys()
  .flatMap((path) => Object.entries(files(path)))
  .map(([name, Section]) => ({ name, Section }));
