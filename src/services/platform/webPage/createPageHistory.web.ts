/** The pages opened in a frame. They stay out of the browser's own history, which belongs to the screens. */
export const createPageHistory = () => {
  const pages: string[] = [];
  let index = -1;

  return {
    getCurrent: (): string => pages[index] ?? "",
    canMove: (step: number): boolean => pages[index + step] !== undefined,
    move: (step: number): void => {
      index += step;
    },
    add: (page: string): void => {
      index += 1;
      pages.splice(index, Number.POSITIVE_INFINITY, page);
    },
    /** A page may have led on to another one. */
    correct: (page: string): void => {
      pages[index] = page;
    },
  };
};
