/*
 * Registers a layer with the shared browserSteps; the returned function removes that very object.
 */
import { browserSteps } from "./browserSteps";
import type { catchBackButton as Contract } from "./catchBackButton";

export const catchBackButton: typeof Contract = (onBack) => {
  const layer = { onBack };
  browserSteps.addLayer(layer);
  return () => browserSteps.removeLayer(layer);
};
