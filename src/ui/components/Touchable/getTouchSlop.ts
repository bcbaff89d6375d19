/** The smallest side of an area that a finger meets reliably. */
const TOUCH_SIZE = 44;

/** How far the touch area has to reach beyond a control of this size. */
export const getTouchSlop = (height: number, width = height) => {
  const vertical = Math.max(0, (TOUCH_SIZE - height) / 2);
  const horizontal = Math.max(0, (TOUCH_SIZE - width) / 2);
  return { top: vertical, bottom: vertical, left: horizontal, right: horizontal };
};
