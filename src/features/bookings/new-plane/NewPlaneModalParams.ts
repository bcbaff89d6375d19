/** What the page about a new aircraft shows. Texts are given by their keys in "general". */
export interface NewPlaneModalParams {
  headline: string;
  subHeadline: string;
  preInfo: string;
  infos: string[];
  button: string;
  /** Addresses of the cabin's photographs. */
  images: string[];
}
