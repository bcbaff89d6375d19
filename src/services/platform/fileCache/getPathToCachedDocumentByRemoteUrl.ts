import { documentFolder } from "./documentFolder";
import { hashStringNonSecurely } from "./hashStringNonSecurely";

const DEFAULT_EXTENSION = "png";

const getExtension = (url: string) => {
  const path = url.replace(/[?#].*$/s, "").replace(/^[a-z][a-z\d+.-]*:\/\/[^/]*/i, "");
  return /\.([a-z\d]{1,5})$/i.exec(path)?.[1] ?? DEFAULT_EXTENSION;
};

/** Where the file of a web address lies once it has been downloaded. */
export const getPathToCachedDocumentByRemoteUrl = (url: string): string =>
  `${documentFolder.path}/${hashStringNonSecurely(url)}.${getExtension(url)}`;
