/** Texts may hold links: "[label](name of a page)", or an address of the schemes "mailto" and "tel". */
export interface WebsitePage {
  title: string;
  lead: string;
  /** An airport's picture above the title. */
  picture?: string;
  table?: string[][];
  questions?: { question: string; answer: string }[];
  sections?: { heading: string; text?: string[]; list?: string[] }[];
}
