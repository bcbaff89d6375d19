export interface PaxDocumentEntry {
  label: string;
  value: string;
  bold?: boolean;
}

/** What a card that looks like a passport's page says. */
export interface PaxDocumentData {
  /** The first name and the last name. */
  headerData: [PaxDocumentEntry, PaxDocumentEntry];
  contentData: PaxDocumentEntry[][];
}
