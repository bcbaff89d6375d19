export { type ClusterHashes, ContentType } from "./ContentType";
export { getAndSetTranslationBundles } from "./getAndSetTranslationBundles";
export { loadTextClusters } from "./loadTextClusters";
