import { Hono } from "hono";
import { drawCabin } from "./cabins";
import { chooseScene } from "./chooseScene";
import { drawPicture } from "./drawPicture";

const DEFAULT_PICTURE = "000";

const drawDestination = (name: string) => {
  const scene = name === DEFAULT_PICTURE ? "aboveTheClouds" : chooseScene(name.toUpperCase());
  return scene && drawPicture(name, scene);
};

/**
 * Pictures of the destinations by airport code, as "pmi.jpg", and of the cabins, as
 * "cabin-economy-front.jpg" and "cabin-economy-side.jpg". They are drawings whatever their name
 * says: image views go by the content type.
 */
export const createPictures = () =>
  new Hono().get("/:file{[a-z0-9-]+\\.jpg}", (c) => {
    const name = c.req.param("file").slice(0, -".jpg".length);
    const drawing = drawCabin(name) ?? drawDestination(name);
    if (!drawing) return c.notFound();
    c.header("Cache-Control", "public, max-age=3600");
    return c.body(drawing, 200, { "Content-Type": "image/svg+xml" });
  });
