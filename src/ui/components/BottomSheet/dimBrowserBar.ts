/** Half black over the page's white, as the backdrop makes it. */
const DIMMED = "#7f7f7f";

/** The bar that phone browsers draw above the page follows the backdrop; returns the function that ends it. */
export const dimBrowserBar = () => {
  const bar = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  if (!bar) return;
  const { content } = bar;
  bar.content = DIMMED;
  return () => {
    bar.content = content;
  };
};
