import { clean, isHttpError, recordCrash } from "../records";

export interface LogErrorParams {
  /** Names the failed operation, as a path of names joined by ">" or a thunk type. */
  functionName: string;
  error?: unknown;
  additionalInfo?: unknown;
}

export const logError = ({ functionName, additionalInfo, error }: LogErrorParams): void =>
  recordCrash(
    functionName,
    JSON.stringify({
      message: `error while running ${functionName}`,
      additionalInfo: clean(additionalInfo),
      error: toErrorText(error),
    }),
  );

const toErrorText = (error: unknown): unknown => {
  if (isHttpError(error) && !error.response) return undefined;
  const cleaned = clean(error);
  return typeof error === "object" ? JSON.stringify(cleaned, null, 2) : cleaned;
};
