export { findText, listTexts } from "./readTexts";
export { servedTexts } from "./servedTexts";
export { type TextLanguage, toTextLanguage } from "./TextLanguage";
export { hashClusters, textClusters } from "./textClusters";
