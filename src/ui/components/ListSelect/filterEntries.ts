export interface SearchableEntry {
  code: string;
  name: string;
}

export const filterEntries = (entries: SearchableEntry[], term: string) => {
  const wanted = term.toLowerCase();
  return entries.filter(({ name, code }) =>
    [name, code].some((text) => text.toLowerCase().includes(wanted)),
  );
};
