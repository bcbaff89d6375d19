/**
 * Takes the browser's back button until the returned function is called. Browsers that can't hold a
 * step back, or that refuse to because nobody has touched the page since the last one, take it.
 */
export const catchBackButton = (onBack: () => void): (() => void) => {
  const { navigation } = window as Partial<typeof window>;

  const holdStep = (event: NavigateEvent) => {
    if (event.navigationType !== "traverse" || !event.userInitiated || !event.cancelable) return;
    event.preventDefault();
    onBack();
  };

  navigation?.addEventListener("navigate", holdStep);
  return () => navigation?.removeEventListener("navigate", holdStep);
};
