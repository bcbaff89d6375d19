/*
 * Feeds a focus follower from document-wide events and hands out its update function.
 */
import { createFocusFollower } from "./createFocusFollower";
import type { followScreens as Contract } from "./followScreens";

export const followScreens: typeof Contract = (getPlace) => {
  const follower = createFocusFollower(getPlace);
  document.addEventListener("focusin", follower.noteFocus);
  // Capturing makes these run even if an element stops the event's propagation.
  document.addEventListener("pointerdown", follower.rest, { capture: true });
  document.addEventListener("keydown", follower.rest, { capture: true });
  return follower.update;
};
