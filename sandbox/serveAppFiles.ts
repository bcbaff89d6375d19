/*
 * Serves the files of a folder and passes on what it doesn't answer: other methods than GET and
 * HEAD, service paths, and missing files unless the request accepts HTML. A path leads to a file
 * and its modification time, and the file's type and the request's headers decide the encoding.
 * Each combination of the three is read and encoded once and then kept in memory.
 */
import { readFile, stat } from "node:fs/promises";
import { join } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";
import type { MiddlewareHandler } from "hono";
import { COMPRESSIBLE_CONTENT_TYPE_REGEX } from "hono/utils/compress";
import { getMimeType } from "hono/utils/mime";
import { hashedName, isServicePath } from "./addresses";

type Encoding = "br" | "gzip" | "identity";

const encoders: Record<Encoding, (content: Buffer) => Promise<Buffer>> = {
  // The best quality takes seconds for the app's script and saves a tenth.
  br: (content) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: promisify(gzip),
  identity: async (content) => content,
};

const chooseEncoding = (contentType: string, accepted = ""): Encoding => {
  if (!COMPRESSIBLE_CONTENT_TYPE_REGEX.test(contentType)) return "identity";
  // Brotli wins wherever the header names it, whatever the order: "gzip, br" gives br.
  return (["br", "gzip"] as const).find((name) => accepted.includes(name)) ?? "identity";
};

const decodePath = (path: string) => {
  // A broken escape such as a lone "%" throws; the caller then treats the file as missing.
  try {
    return decodeURIComponent(path);
  } catch {
    return undefined;
  }
};

/** Hidden files and everything outside the folder don't exist: no part of the path may begin with a dot. */
const findFile = async (folder: string, requestPath: string) => {
  const path = decodePath(requestPath);
  // Tested after decoding, so "/%2e%2e/x" is refused just like "/../x", while "/app.js" passes.
  if (path === undefined || /[/\\]\.|\0/.test(path)) return undefined;
  const file = join(folder, path === "/" ? "index.html" : path);
  const details = await stat(file).catch(() => undefined);
  return details?.isFile() ? { file, version: details.mtimeMs } : undefined;
};

/** The browser version of the app: its files, and its one page for every other address a browser opens. */
export const serveAppFiles = (folder: string): MiddlewareHandler => {
  const contents = new Map<string, Promise<Buffer>>();

  const readContent = (file: string, version: number, encoding: Encoding) => {
    // With the modification time in the key, a file that has changed is read again.
    const key = [file, version, encoding].join("|");
    const content = contents.get(key) ?? readFile(file).then(encoders[encoding]);
    // The promise is stored before it settles, so that requests arriving together share one read
    // and one compression.
    contents.set(key, content);
    return content;
  };

  return async (c, next) => {
    if (!["GET", "HEAD"].includes(c.req.method) || isServicePath(c.req.path)) return next();
    const opensPage = c.req.header("accept")?.includes("text/html");
    // A missing script or image doesn't get the page, because its request doesn't name text/html.
    const found =
      (await findFile(folder, c.req.path)) ?? (opensPage && (await findFile(folder, "/")));
    if (!found) return next();

    const contentType = getMimeType(found.file) ?? "application/octet-stream";
    const encoding = chooseEncoding(contentType, c.req.header("accept-encoding"));
    const content = await readContent(found.file, found.version, encoding);
    c.header("Content-Type", contentType);
    // The same address has different bytes for each encoding, so caches must keep them apart.
    c.header("Vary", "Accept-Encoding");
    if (encoding !== "identity") c.header("Content-Encoding", encoding);
    // Names that match may be kept for a year without asking; for the others the browser must ask
    // before each reuse.
    const lasts = hashedName.test(found.file);
    c.header("Cache-Control", lasts ? "public, max-age=31536000, immutable" : "no-cache");
    return c.body(new Uint8Array(content));
  };
};
