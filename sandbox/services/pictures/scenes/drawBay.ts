/*
 * Composes a bay with a village on a headland, and serves two scenes that differ only in the
 * roofs. The outer call fixes that choice and returns the Scene, which draws everything anew from
 * its random source on each call.
 */
import { HORIZON, place, repeat } from "../canvas";
import { drawHills } from "../land";
import { drawClouds, drawSun, drawWater } from "../light";
import { drawVillage, sailingBoat } from "../things";
import type { Scene } from "./Scene";

export const drawBay =
  (hasDomes: boolean): Scene =>
  (random, light) => {
    const sunX = random(350, 620);
    // Keeps the village on the headland, which is drawn from x 560 to the right edge and must come
    // before the houses.
    const village = random(860, 960);
    // Later parts cover earlier ones. The boat further down is also the larger, 1.1 against 0.6,
    // which makes it look nearer.
    return [
      drawSun(sunX, 270, light),
      drawClouds(random, 4),
      drawHills(random, { base: HORIZON, height: 150, peaks: 6, color: light.haze }),
      drawWater(random, ["#1f7fae", "#37a9bd"], sunX),
      `<path d="M560 560C700 470 760 330 930 300S1130 350 1200 310V620C1000 640 760 600 560 560Z" fill="#7f9a63"/>
<path d="M700 575C820 520 900 470 1200 480V620C1000 640 820 600 700 575Z" fill="#a8a873"/>`,
      place(village, 520, 1.3, drawVillage(random, 26, hasDomes)),
      place(random(250, 480), HORIZON + 110, 1.1, sailingBoat),
      place(random(120, 200), HORIZON + 50, 0.6, sailingBoat),
      `<path d="M0 720C200 660 420 740 640 745S1040 720 1200 750V800H0Z" fill="#5f7d4c"/>`,
      repeat(7, () =>
        place(
          random(0, 1200),
          random(765, 800),
          random(0.5, 0.8),
          '<circle r="46" fill="#4b6a40"/>',
        ),
      ),
    ].join("");
  };
