/*
 * Makes an interceptor that declares PATCH bodies as JSON merge patches; other methods pass
 * unchanged.
 */
import type { RequestInterceptor } from "./RequestInterceptor";

export function sendPatchesAsMergePatchJSON(): RequestInterceptor {
  return (request) => {
    if (request.method?.toLowerCase() === "patch") {
      request.headers.setContentType("application/merge-patch+json");
    }
    return request;
  };
}
