/*
 * Keeps the entries whose name or code matches the term, in the order they were given.
 */
import { matchSearch } from "@/common/matchSearch";

export interface SearchableEntry {
  code: string;
  name: string;
}

export const filterEntries = (entries: SearchableEntry[], term: string) => {
  const matches = matchSearch(term);
  return entries.filter(({ name, code }) => matches(name, code));
};
