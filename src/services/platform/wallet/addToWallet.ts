import { BOARDING_PKPASS_IDENTIFIER } from "@/common/constants";
import { logError } from "../logging";
import { selectByPlatform } from "../platform";
import { addPasses, canAddPasses, hasPass, provePassLoadable, removePass } from "./passes";

const functionName = "addToWallet";

let startedUrl: string | undefined;

/**
 * Tells, once, whether a cancelled add was that of this pass file: the wallet's report names no pass,
 * and every card on the screen hears it.
 */
export const claimCancelledAdd = (url: string | undefined): boolean => {
  if (!url || url !== startedUrl) return false;
  startedUrl = undefined;
  return true;
};

const fail = (error: string): never => {
  logError({ functionName, error });
  throw new Error(error);
};

/** The wallet keeps the old pass until it can take the new one. */
const canReplacePass = async (url: string) => {
  if (!(await canAddPasses())) return false;
  await provePassLoadable(url);
  return true;
};

const addOnIOS = async (url: string): Promise<boolean> => {
  const serialNumber = url.slice(url.lastIndexOf("/") + 1);
  const additionalInfo = { boardingPassId: BOARDING_PKPASS_IDENTIFIER, serialNumber };
  const falseOnFailure = (operation: string) => (error: unknown) => {
    logError({ functionName: `${functionName}>${operation}`, additionalInfo, error });
    return false;
  };

  const isThere = await hasPass(BOARDING_PKPASS_IDENTIFIER, serialNumber).catch(
    falseOnFailure("hasPass"),
  );
  if (isThere) {
    if (!(await canReplacePass(url).catch(falseOnFailure("canReplacePass")))) return false;
    try {
      await removePass(BOARDING_PKPASS_IDENTIFIER, serialNumber);
    } catch (error) {
      logError({ functionName, error });
      throw error;
    }
  }
  return addPasses(url).catch(falseOnFailure("addPasses"));
};

const addOnAndroid = (url: string): Promise<boolean> =>
  addPasses(`${url}?service=android`).catch((error: unknown) => {
    logError({ functionName: `${functionName}>addPasses`, error });
    return false;
  });

/** Resolves when the wallet has the pass; every failure is logged here. */
export const addToWallet = async (url?: string): Promise<void> => {
  if (!url) return fail("No pkPassUrl provided");

  startedUrl = url;
  const add = selectByPlatform({ ios: addOnIOS, android: addOnAndroid });
  if (!(await add(url))) fail("Failed to add pass to wallet");
};
