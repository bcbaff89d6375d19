import { Hono } from "hono";
import { chooseScene } from "./chooseScene";
import { drawPicture } from "./drawPicture";

const DEFAULT_PICTURE = "000";

/**
 * Pictures of the destinations by airport code, as "pmi.jpg". They are drawings whatever their name
 * says: image views go by the content type.
 */
export const createPictures = () =>
  new Hono().get("/:file{[a-z0-9]+\\.jpg}", (c) => {
    const name = c.req.param("file").slice(0, -".jpg".length);
    const scene = name === DEFAULT_PICTURE ? "aboveTheClouds" : chooseScene(name.toUpperCase());
    if (!scene) return c.notFound();
    c.header("Cache-Control", "public, max-age=3600");
    return c.body(drawPicture(name, scene), 200, { "Content-Type": "image/svg+xml" });
  });
