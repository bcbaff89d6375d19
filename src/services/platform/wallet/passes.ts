import { logDebugInfo, logError } from "../logging";
import { RNPassCoreModule } from "./RNPassCoreModule";

export const canAddPasses = (): Promise<boolean> => RNPassCoreModule.canAddPasses();

/** Tells whether the wallet took the file. Rejects only when the wallet can't be asked at all. */
export const addPasses = async (url: string): Promise<boolean> => {
  if (!(await canAddPasses())) return false;

  const functionName = "addPasses";
  try {
    const response = await RNPassCoreModule.addPasses(url);
    void logDebugInfo({ functionName, response });
    return true;
  } catch (error) {
    logError({ functionName, error });
    return false;
  }
};

export const hasPass = (passTypeIdentifier: string, serialNumber: string): Promise<boolean> =>
  RNPassCoreModule.hasPass(passTypeIdentifier, serialNumber);

export const removePass = (passTypeIdentifier: string, serialNumber: string): Promise<unknown> =>
  RNPassCoreModule.removePass(passTypeIdentifier, serialNumber);
