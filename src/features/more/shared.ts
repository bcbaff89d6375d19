export { getEJournalUrl } from "./links/getEJournalUrl";
export { Link, type Links } from "./links/Link";
export { useLinks } from "./links/useLinks";
