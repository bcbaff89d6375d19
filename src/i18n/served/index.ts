export { getAndSetTranslationBundles } from "./getAndSetTranslationBundles";
export { loadTextClusters } from "./loadTextClusters";
