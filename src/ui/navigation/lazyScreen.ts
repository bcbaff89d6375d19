import { type ComponentType, lazy } from "react";
import { loadPersistently } from "./loadPersistently";

interface LoadedScreen<Props> {
  default: ComponentType<Props>;
}

/** React takes 300 ms to show what it has once waited for, and it waits for every real promise. */
const answerAtOnce = <Answer>(answer: Answer) =>
  // biome-ignore lint/suspicious/noThenProperty: React asks for nothing else
  ({ then: (take: (answer: Answer) => void) => take(answer) }) as unknown as Promise<Answer>;

/**
 * A screen whose code is loaded when it is first opened, or before that with its `load`:
 * `lazyScreen("LegalScreen", () => import("./LegalScreen"))`. Screens that show names of codes take
 * `withReferenceTexts(() => import("./FlightScreen"))` as the loader. Its navigator needs
 * `screenLayout={drawWhenLoaded}`.
 */
export const lazyScreen = <Name extends string, Props>(
  name: Name,
  loadModule: () => Promise<Record<Name, ComponentType<Props>>>,
) => {
  let loaded: LoadedScreen<Props> | undefined;

  const load = async (): Promise<LoadedScreen<Props>> => {
    const module = await loadPersistently(name, loadModule);
    loaded = { default: module[name] };
    return loaded;
  };
  const Screen = lazy(() => (loaded ? answerAtOnce(loaded) : load()));
  return Object.assign(Screen, { load });
};
