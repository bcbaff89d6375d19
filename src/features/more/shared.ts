export { getEJournalUrl } from "./links/getEJournalUrl";
export { openOutsidePage } from "./links/openOutsidePage";
export { useLinks } from "./links/useLinks";
