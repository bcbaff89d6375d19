/*
 * Turns a name and a scene into a finished picture: one random source, made from the name, picks
 * the light first and then feeds the scene.
 */
import { createRandom, frame } from "./canvas";
import { chooseLight, drawSky, night } from "./light";
import { type SceneName, scenes } from "./scenes";

export const drawPicture = (name: string, sceneName: SceneName) => {
  const random = createRandom(name);
  // The northern night has a fixed light, so no random number is spent on choosing one.
  const light = sceneName === "northernNight" ? night : chooseLight(random);
  const scene = scenes[sceneName](random, light);
  return frame(drawSky(light) + scene);
};
