import { createRandom, HEIGHT, WIDTH } from "./canvas";
import { chooseLight, drawSky, night } from "./light";
import { type SceneName, scenes } from "./scenes";

export const drawPicture = (name: string, sceneName: SceneName) => {
  const random = createRandom(name);
  const light = sceneName === "northernNight" ? night : chooseLight(random);
  const scene = scenes[sceneName](random, light);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">${drawSky(light)}${scene}</svg>`;
};
