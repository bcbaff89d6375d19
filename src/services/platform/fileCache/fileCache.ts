import { documentFolder } from "./documentFolder";
import { getPathToCachedDocumentByRemoteUrl } from "./getPathToCachedDocumentByRemoteUrl";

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
