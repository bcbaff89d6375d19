import { setStringAsync } from "expo-clipboard";

/** Rejects when the platform refuses, as a browser may. */
export const copyText = async (text: string): Promise<void> => {
  if (!(await setStringAsync(text))) throw new Error("The clipboard took no text.");
};
