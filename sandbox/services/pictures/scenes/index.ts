/*
 * Gathers the scenes under the names by which a picture is requested. Both bays come from drawBay,
 * with and without domes.
 */
import { aboveTheClouds } from "./aboveTheClouds";
import { beach } from "./beach";
import { canyon } from "./canyon";
import { city } from "./city";
import { drawBay } from "./drawBay";
import { mountains } from "./mountains";
import { northernNight } from "./northernNight";
import { savanna } from "./savanna";

export const scenes = {
  aboveTheClouds,
  beach,
  canyon,
  city,
  greekBay: drawBay(true),
  mediterraneanBay: drawBay(false),
  mountains,
  northernNight,
  savanna,
};

/**
 * Follows the keys above, so a new scene extends the type by itself.
 */
export type SceneName = keyof typeof scenes;
