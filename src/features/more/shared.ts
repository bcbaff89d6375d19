export { getEJournalUrl } from "./links/getEJournalUrl";
export { Link, type Links } from "./links/Link";
export { openOutsidePage } from "./links/openOutsidePage";
export { useLinks } from "./links/useLinks";
