/*
 * Posts entries and contact details to the service and reduces each outcome to a boolean. Entries
 * are mapped to the shape that is sent, while contact details go out as they are.
 */
import { isAxiosError } from "axios";
import { Api } from "@/common/Api";
import { HttpStatus } from "@/services/backend/clients/HttpStatus";
import { getLegacyApiClient } from "@/services/backend/clients/perCallClients";
import { logError } from "@/services/platform/logging";
import type { ApisContactRequest } from "../records/ApisContactRequest";
import type { ApisSubmitRequest } from "../records/ApisSubmitRequest";
import { mapApisPayload } from "./mapApisPayload";

/** Tells whether the service has accepted it; never rejects. */
async function post(functionName: string, path: string, body: object): Promise<boolean> {
  try {
    const client = await getLegacyApiClient();
    const { status } = await client.post(path, body);
    // Any other status the client resolves with gives false as well but, unlike a thrown error,
    // leaves no log entry.
    return status === HttpStatus.Ok;
  } catch (error) {
    // Only an axios error has a request config to take the URL from.
    const additionalInfo = isAxiosError(error) ? { url: error.config?.url } : undefined;
    logError({ functionName, error, additionalInfo });
    return false;
  }
}

export const postApisEntries = (request: ApisSubmitRequest) =>
  post("submitApisEntries", Api.APIS_SUBMIT, mapApisPayload(request));

export const postApisContact = (request: ApisContactRequest) =>
  post("submitApisContact", Api.APIS_CONTACT, request);
