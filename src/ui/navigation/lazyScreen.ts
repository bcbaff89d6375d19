import { type ComponentType, lazy } from "react";
import { loadPersistently } from "./loadPersistently";

/**
 * A screen whose code is loaded when it is first opened:
 * `lazyScreen("LegalScreen", () => import("./LegalScreen"))`. Screens that show names of codes take
 * `withReferenceTexts(() => import("./FlightScreen"))` as the loader. Its navigator needs
 * `screenLayout={drawWhenLoaded}`.
 */
export const lazyScreen = <Name extends string, Props>(
  name: Name,
  loadModule: () => Promise<Record<Name, ComponentType<Props>>>,
) =>
  lazy(async () => {
    const module = await loadPersistently(name, loadModule);
    return { default: module[name] };
  });
