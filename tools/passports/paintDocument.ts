import type { Page } from "playwright-core";
import type { TestDocument } from "./documents";
import { MACHINE_FONT } from "./openFontPage";

/** The sizes of their pictures, and the share of the width that a passport in the scan window takes. */
const cameras = {
  /** A long screen shows less of the width. */
  phone: { width: 1080, height: 1920, filled: 0.7 },
  /** The window is half as high as the picture, and a passport fills it. */
  laptop: { width: 1280, height: 720, filled: 0.4 },
};
/** Between two marks and between two lines, as passports have them. */
const PITCH = 2.54;
const LINE_SPACING = 6.35;

const waves = Array.from({ length: 90 }, (_, index) => {
  const y = index * 1.4 - 10;
  return `M0 ${y}Q30 ${y - 6} 62 ${y}T125 ${y}`;
}).join("");

const writeLine = (
  text: string,
  index: number,
  { height, lines, fontSize = 3.51, boldness = 0 }: TestDocument,
) => {
  const y = height - 6 - (lines.length - 1 - index) * LINE_SPACING;
  const places = [...text].map((_, place) => 5 + place * PITCH).join(" ");
  return `<text x="${places}" y="${y}" font-family="${MACHINE_FONT}" font-size="${fontSize}" stroke="#000" stroke-width="${boldness}">${text.replaceAll("<", "&lt;")}</text>`;
};

const paintPage = (document: TestDocument) => {
  const { person, width, height, lines } = document;
  const words = person ? [person.lastName, person.firstName, person.birth, person.number] : [];
  return `<rect width="${width}" height="${height}" rx="3" fill="#e3ead8"/>
  <path d="${waves}" fill="none" stroke="#7aa08a" stroke-width=".15"/>
  <rect x="5" y="12" width="${height * 0.3}" height="${height * 0.42}" fill="#99a"/>
  ${words.map((word, index) => `<text x="${height * 0.36 + 6}" y="${height * (0.18 + index * 0.065)}" font-family="sans-serif" font-size="3">${word}</text>`).join("")}
  ${lines.map((line, index) => writeLine(line, index, document)).join("")}`;
};

const noise = `<filter id="noise"><feTurbulence type="fractalNoise" baseFrequency=".9"/><feColorMatrix type="saturate" values="0"/></filter><rect width="100%" height="100%" filter="url(#noise)"/>`;

/** What the camera would see of a document that somebody holds into the scan window. */
export const paintDocument = async (page: Page, document: TestDocument) => {
  const { width, height, size = 1, rotate = 0, lean: [x, y] = [0, 0] } = document;
  const camera = cameras[document.camera ?? "phone"];
  const pageWidth = camera.width * camera.filled * size;
  await page.setViewportSize(camera);
  await page.setContent(`<body style="margin:0;display:grid;place-items:center;height:${camera.height}px;background:#5a4a3a;overflow:hidden">
    <svg viewBox="0 0 ${width} ${height}" width="${pageWidth}" style="transform:perspective(1400px) rotateX(${x}deg) rotateY(${y}deg) rotate(${rotate}deg);filter:blur(${document.blur ?? 0.4}px) brightness(${document.brightness ?? 1})">${paintPage(document)}</svg>
    <svg style="position:absolute;inset:0;width:100%;height:100%;mix-blend-mode:overlay;opacity:${document.noise ?? 0}">${noise}</svg>`);
  await page.evaluate(() => window.document.fonts.ready);
  return page.screenshot({ type: "jpeg", quality: 70 });
};
