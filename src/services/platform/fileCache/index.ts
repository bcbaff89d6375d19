export { getFSPrefix } from "./documentFolder";
export {
  downloadFileToInternalDocumentFS,
  downloadFileToInternalDocumentFSOnce,
  fileCacheExistsInInternalDocumentFS,
  getCachedFileSource,
} from "./fileCache";
export { getPathToCachedDocumentByRemoteUrl } from "./getPathToCachedDocumentByRemoteUrl";
