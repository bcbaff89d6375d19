import { isRecord } from "@/common/isRecord";
import { parseJson } from "@/common/parseJson";

/** The list of passengers in a page's result, whose JSON may itself be wrapped as a JSON text. */
export const deepParseJson = (text: string): unknown[] => {
  let content: unknown = text;
  while (typeof content === "string") content = parseJson(content);
  if (isRecord(content) && Array.isArray(content.checkinData)) return content.checkinData;
  throw new Error("The page's result has no list of passengers");
};
