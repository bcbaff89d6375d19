/**
 * Lets the focus follow the screens: a new one's heading takes it, and going back returns it to the
 * control that led on. `getPlace` names the shown screen by its place among the others, beginning with
 * the place of the screen that it lies in. The returned function has to be called whenever the screens
 * have changed. On the phone the navigators and its screen reader do this by themselves.
 */
export const followScreens =
  (_getPlace: () => string): (() => void) =>
  () => {};
