/*
 * Requests the hashes and the texts of the text service for one language. Both go through
 * requestData, which unwraps the inner data record of the answer and logs whatever goes wrong.
 * Callers have to handle two kinds of failure: undefined for an answer without usable data, and a
 * rejection for a failed request.
 */
import { Api } from "@/common/Api";
import { isRecord } from "@/common/isRecord";
import { ConfigValues } from "@/config/ConfigValues";
import { getConfigValue } from "@/config/getConfigValue";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";
import { plainClient } from "@/services/backend/clients/plainClient";
import { logError } from "@/services/platform/logging";
import { isHttpError } from "@/services/platform/records";
import type { SimplifiedLanguageCodes } from "../languages";
import type { ContentType } from "./ContentType";

/** Nothing when the answer holds nothing usable; rejects with the status of a failed request. */
const requestData = async (functionName: string, pathWithQuery: string) => {
  const url = `${getConfigValue(ConfigValues.API_URL)}${pathWithQuery}`;
  const additionalInfo = { url };
  try {
    const { status, data: answer } = await plainClient.get<unknown>(url);
    if (status === HttpStatus.Ok && isRecord(answer) && isRecord(answer.data)) return answer.data;
    logError({ functionName, additionalInfo, error: `status ${status} without texts` });
    return undefined;
  } catch (error) {
    logError({ functionName, additionalInfo, error });
    // Callers get a plain object, not an Error; its status is undefined when no response came, as
    // without a network.
    throw { httpStatusCode: isHttpError(error) ? error.response?.status : undefined };
  }
};

/**
 * Only the record itself is checked, not its values, so a caller has to test a hash before using
 * it.
 */
export const getTranslationHash = (language: SimplifiedLanguageCodes) =>
  requestData("getTranslationHash", `${Api.HASHES}?language=${language}`);

export const getTranslationServiceContent = (
  language: SimplifiedLanguageCodes,
  type: ContentType,
) =>
  requestData(
    "getTranslationServiceContent",
    `${Api.TEXT_RESOURCES}?language=${language}&cluster=${type}`,
  );
