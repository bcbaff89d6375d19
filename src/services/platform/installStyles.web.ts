const installed = new Set<string>();

/** Adds the styles to the page, once. */
export const installStyles = (styles: string): void => {
  if (installed.has(styles)) return;
  installed.add(styles);
  document.head.append(Object.assign(document.createElement("style"), { textContent: styles }));
};
