/** The page nearest to a scroll offset, also while the list is pulled beyond its ends. */
export const getPage = (offset: number, interval: number, count: number) =>
  Math.max(0, Math.min(Math.round(offset / interval), count - 1));
