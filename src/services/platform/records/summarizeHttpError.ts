import { HIDDEN } from "./cleanText";

interface HttpError {
  isAxiosError: true;
  message: string;
  config?: { method?: string; url?: string };
  response?: { status: number; data?: unknown };
}

export interface HttpErrorSummary {
  status?: number;
  method?: string;
  path?: string;
  serviceCode?: string;
}

export const isHttpError = (value: unknown): value is HttpError =>
  typeof value === "object" &&
  value !== null &&
  "isAxiosError" in value &&
  value.isAxiosError === true;

export const summarizeHttpError = ({ config, response }: HttpError): HttpErrorSummary => ({
  status: response?.status,
  method: config?.method?.toUpperCase(),
  path: config?.url === undefined ? undefined : cleanPath(config.url),
  serviceCode: findServiceCode(response?.data),
});

const HOST = /^[a-z][\w+.-]*:\/\/[^/?#]*/i;

/** Only the fixed words of a path stay: ids, codes and names stand between them. */
const cleanPath = (address: string): string =>
  address
    .replace(HOST, "")
    .replace(/[?#].*$/s, "")
    .split("/")
    .map((part) => (/^([a-z][A-Za-z_-]*|v\d+)?$/.test(part) ? part : HIDDEN))
    .join("/");

/** For addresses that come from outside: their paths may name the passenger, too. */
export const cleanAddress = (address: string): string =>
  (address.match(HOST)?.[0] ?? "") + cleanPath(address);

/** The services name their code differently, and some answer with a list of errors. */
const findServiceCode = (data: unknown): string | undefined => {
  if (typeof data !== "object" || data === null) return undefined;
  const body = Array.isArray(data) ? data[0] : data;
  const code = body?.code ?? body?.responseCode ?? body?.messageCode;
  if (code === undefined) return findServiceCode(body?.errors);
  return /^[\w.-]{1,40}$/.test(String(code)) ? String(code) : undefined;
};
