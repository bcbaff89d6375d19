/**
 * Draws a small beach as SVG and turns it into a data URL. Unencoded, the # of a colour would
 * start the URL's fragment.
 */
const drawing = `
<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 120">
  <rect width="160" height="120" fill="#bfe3f2"/>
  <circle cx="118" cy="34" r="13" fill="#ffd27a"/>
  <path d="M0 62 34 38l26 18 22-12 38 24H0z" fill="#7fa08a"/>
  <path d="M0 64h160v56H0z" fill="#2f8fb3"/>
  <path d="M0 92c40-14 74 10 160-8v36H0z" fill="#f1dcae"/>
</svg>`;

/** A holiday picture without a download. */
export const coast = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
