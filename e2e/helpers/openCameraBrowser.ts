import { mkdtempSync, readFileSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium } from "playwright-core";
import { ensureChromium } from "../../tools/lib/chromium";
import { projectRoot } from "../../tools/lib/project";

const pictures = join(projectRoot, "src/services/platform/passportCamera/testing");

/** Motion pictures of this kind are just pictures in a row. */
const film = (picture: string) => {
  const file = join(mkdtempSync(join(tmpdir(), "camera-")), `${picture}.mjpeg`);
  const frame = readFileSync(join(pictures, `${picture}.jpg`));
  writeFileSync(file, Buffer.concat([frame, frame, frame, frame]));
  return file;
};

/** A browser whose only camera always sees the same test picture. */
export const openCameraBrowser = (picture: string) =>
  chromium.launch({
    executablePath: ensureChromium(),
    args: [
      "--use-fake-device-for-media-stream",
      `--use-file-for-fake-video-capture=${film(picture)}`,
    ],
  });
