import { readFile } from "node:fs/promises";
import { join } from "node:path";
import { Hono } from "hono";
import { choosePicture } from "./choosePicture";

/**
 * Pictures of the destinations by airport code, as "pmi.jpg", and of the cabins, as
 * "cabin-economy-front.jpg" and "cabin-economy-side.jpg".
 */
export const createPictures = () =>
  new Hono().get("/:file{[a-z0-9-]+\\.jpg}", async (c) => {
    const picture = choosePicture(c.req.param("file").slice(0, -".jpg".length));
    if (!picture) return c.notFound();
    c.header("Cache-Control", "public, max-age=3600");
    const content = await readFile(join(__dirname, "files", `${picture}.jpg`));
    return c.body(content, 200, { "Content-Type": "image/jpeg" });
  });
