/*
 * Moves a finger across the page by sending raw touch events over the DevTools protocol, in twelve
 * equal steps.
 */
import type { Page } from "playwright-core";

interface Point {
  x: number;
  y: number;
}

const STEPS = 12;

export const dragByFinger = async (page: Page, from: Point, to: Point) => {
  const session = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: Point[]) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints });
  await touch("touchStart", from);
  for (let step = 1; step <= STEPS; step++) {
    const part = step / STEPS;
    const [x, y] = [from.x + part * (to.x - from.x), from.y + part * (to.y - from.y)];
    await touch("touchMove", { x, y });
  }
  // Ending takes no points, as no finger is left on the screen.
  await touch("touchEnd");
};
