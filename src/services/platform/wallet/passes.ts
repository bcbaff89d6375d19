import { abortAfter } from "@/common/abortAfter";
import { REQUEST_TIMEOUT } from "@/common/constants";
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

/** How every ZIP archive begins, and a pass file is one. */
const ARCHIVE_START = [0x50, 0x4b];

/** Rejects when the address gives no pass file. A service may send a page about its trouble as a success. */
export const provePassLoadable = (url: string): Promise<void> =>
  abortAfter(REQUEST_TIMEOUT, async (signal) => {
    const response = await fetch(url, { cache: "no-store", signal });
    if (!response.ok) throw new Error(`The pass file answered ${response.status}`);
    const file = new Uint8Array(await response.arrayBuffer());
    if (ARCHIVE_START.some((byte, index) => file[index] !== byte)) {
      throw new Error("The address gives no pass file");
    }
  });
