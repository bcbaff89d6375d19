/*
 * Holds the shapes that scenes put into their landscapes. The fixed ones are plain SVG text drawn
 * around 0,0 with the foot near y 0, so place can move and scale them. Only the village is drawn
 * anew from a random source.
 */
import { type Random, repeat, round } from "./canvas";

/**
 * One frond from its stem at 0,0, which the palm turns to eight angles around the top of its
 * trunk.
 */
const leaf = "M0 0C30-34 78-30 104 14C70-8 34-6 0 0Z";

/** Stands at 0,0 and is about 300 high. */
export const palm = `<path d="M-9 0C0-110 14-190 42-286l14 4C34-190 20-110 13 0Z" fill="#5d4535"/>
<g transform="translate(49 -284)" fill="#1f5c4a">${[-150, -118, -80, -42, -8, 24, 168, 200]
  .map(
    (angle, index) =>
      `<path d="${leaf}" transform="rotate(${angle})" fill="${index % 2 ? "#2b7a5c" : "#1f5c4a"}"/>`,
  )
  .join("")}</g>`;

export const sailingBoat = `<path d="M-34 0h76l-12 14h-50z" fill="#27425f"/><path d="M4-4V-92L48-4z" fill="#fff"/><path d="M-2-4V-80L-30-4z" fill="#f2e6d8"/>`;

/**
 * The crown has no fill of its own and takes the colour of the surrounding group, while the trunk
 * keeps its brown.
 */
export const pine = `<path d="M-5 0h10v-22h-10z" fill="#4a3a2d"/><path d="M0-130l24 48h-12l20 36h-14l18 30h-72l18-30h-14l20-36h-12z"/>`;

export const acacia = `<path d="M-7 0C-3-50-4-70-40-112h12C-10-92 0-84 2-74C8-92 22-104 44-116h12C20-84 12-50 9 0Z" fill="#3f2c26"/>
<path d="M-120-108c8-34 60-48 118-48s122 16 130 48c-60 10-190 10-248 0z" fill="#47552f"/>`;

export const cactus = `<path d="M-9 0V-120a9 9 0 0 1 18 0v42h16v-26a8 8 0 0 1 16 0v34a8 8 0 0 1-8 8H9V0zM-9-46h-18a8 8 0 0 1-8-8v-30a8 8 0 0 1 16 0v22h10z" fill="#3e6b4c"/>`;

const roofs = ["#c8694a", "#b9573f", "#d98256"];

/** Light houses that climb a slope, the nearest in front. */
export const drawVillage = (random: Random, count: number, hasDomes: boolean) =>
  repeat(count, (index) => {
    // Spreads the houses over four rows: of 26 houses, 0 to 6 fall in row 0 and 20 to 25 in row 3.
    // Later rows stand lower and are drawn over earlier ones.
    const row = Math.floor((index * 4) / count);
    // The spread widens from 67.5 to each side in the back row to 157.5 in the front.
    const x = random(-150, 150) * (0.45 + row * 0.2);
    const y = -96 + row * 30 + random(-6, 6);
    const width = random(24, 42);
    // With domes, only every fourth house gets one and the others stay flat. A dome is a half
    // circle set in by 3 on both sides: for a width of 30 its radius is 12.
    const roof = hasDomes
      ? index % 4 === 0 &&
        `<path d="M${round(x + 3)} ${round(y)}a${round(width / 2 - 3)} ${round(width / 2 - 3)} 0 0 1 ${round(width - 6)} 0z" fill="#2f76b5"/>`
      : `<path d="M${round(x - 3)} ${round(y)}l${round(width / 2 + 3)}-12l${round(width / 2 + 3)} 12z" fill="${roofs[index % 3]}"/>`;
    // A flat house leaves false in roof, which would otherwise appear as text in the SVG.
    return `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="34" fill="${index % 3 ? "#fdfaf3" : "#efe6d9"}"/>${roof || ""}
<rect x="${round(x + width * 0.3)}" y="${round(y + 11)}" width="6" height="10" fill="#54718b"/>`;
  });
