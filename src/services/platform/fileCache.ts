import { documentFolder } from "./documentFolder";

export { getFSPrefix } from "./documentFolder";

const OFFSET_BASIS = 0xcbf29ce484222325n;
const PRIME = 0x100000001b3n;

/** A 64-bit FNV-1a hash in 16 hexadecimal digits: for file names, not for secrets. */
const hashStringNonSecurely = (text: string): string => {
  let hash = OFFSET_BASIS;
  for (let index = 0; index < text.length; index++) {
    hash = BigInt.asUintN(64, (hash ^ BigInt(text.charCodeAt(index))) * PRIME);
  }
  return hash.toString(16).padStart(16, "0");
};

const DEFAULT_EXTENSION = "png";

const getExtension = (url: string) => {
  const path = url.replace(/[?#].*$/s, "").replace(/^[a-z][a-z\d+.-]*:\/\/[^/]*/i, "");
  return /\.([a-z\d]{1,5})$/i.exec(path)?.[1] ?? DEFAULT_EXTENSION;
};

/** Where the file of a web address lies once it has been downloaded. */
export const getPathToCachedDocumentByRemoteUrl = (url: string): string =>
  `${documentFolder.path}/${hashStringNonSecurely(url)}.${getExtension(url)}`;

const knownFiles = new Set<string>();
const runningDownloads = new Map<string, Promise<string>>();

export const fileCacheExistsInInternalDocumentFS = async (url: string): Promise<boolean> => {
  const path = getPathToCachedDocumentByRemoteUrl(url);
  if (!knownFiles.has(path) && (await documentFolder.hasFile(path))) knownFiles.add(path);
  return knownFiles.has(path);
};

const download = async (url: string, path: string) => {
  try {
    await documentFolder.download(url, path);
    knownFiles.add(path);
    return path;
  } finally {
    runningDownloads.delete(path);
  }
};

/** Replaces a file that is there. A second request for the same address joins the first one. */
export const downloadFileToInternalDocumentFS = (url: string): Promise<string> => {
  const path = getPathToCachedDocumentByRemoteUrl(url);
  const running = runningDownloads.get(path) ?? download(url, path);
  runningDownloads.set(path, running);
  return running;
};

/** The same address always gives the file that was downloaded first. */
export const downloadFileToInternalDocumentFSOnce = async (url: string): Promise<string> =>
  (await fileCacheExistsInInternalDocumentFS(url))
    ? getPathToCachedDocumentByRemoteUrl(url)
    : downloadFileToInternalDocumentFS(url);

/** The address under which a picture shows a downloaded file. */
export const getCachedFileSource = (url: string): Promise<string> =>
  documentFolder.getSource(getPathToCachedDocumentByRemoteUrl(url));
