/*
 * Draws a cabin from the side as SVG markup, in picture units and without perspective. The
 * background is the same for each class apart from its colours: wall, glow, windows, bins and
 * floor band. In front of it stands either a row of repeated seats or, for a lie-flat class, a
 * single bed. The parts are drawn around their own origin at floor level and moved into position
 * by place, and they take their fills by id from the gradients that drawFromSide defines.
 */
import { HEIGHT, place, repeat, WIDTH } from "../canvas";
import type { CabinClass } from "./CabinClass";

/**
 * The line on which seats and bed stand. The floor band starts 22 units above it and is 90 high,
 * so it reaches 806 and leaves no gap at the lower edge of the picture.
 */
const FLOOR = 738;

/**
 * x is the middle of the window. Its layers are the surround, sky, clouds, a blind pulled down a
 * little, and the rim on top. The clip path is read in the coordinates of the moved group, so one
 * definition of the pane trims the clouds of every window.
 */
const drawWindow = (x: number) => `<g transform="translate(${x} 176)">
<rect x="-73" y="-14" width="146" height="222" rx="62" fill="#fff" opacity=".7"/>
<rect x="-58" width="116" height="190" rx="50" fill="url(#sky)"/>
<g clip-path="url(#pane)"><ellipse cx="-30" cy="150" rx="52" ry="15" fill="#fff" opacity=".85"/><ellipse cx="26" cy="168" rx="76" ry="24" fill="#fff"/><path d="M-60 168H60V192H-60Z" fill="#fff"/><ellipse cx="18" cy="96" rx="34" ry="6" fill="#fff" opacity=".6"/></g>
<path d="M-58 50Q-58 0-8 0H8Q58 0 58 50V36H-58Z" fill="#f4f5f9"/><rect x="-58" width="116" height="190" rx="50" fill="none" stroke="#aab3c8" stroke-width="4"/></g>`;

/** Faces left and stands on 0,0 with the front of its cushion at -150. */
const drawSeat = ({ headrest }: CabinClass, hasFootrest: boolean) => `
<ellipse cx="-40" cy="0" rx="150" ry="12" fill="#0b1226" opacity=".4"/>
<path d="M-104-120H30L24-92H-98Z" fill="#232a3c"/><path d="M-92-94H-72L-84-8H-106ZM4-94H24L44-8H22Z" fill="#4a5369"/><rect x="-124" y="-11" width="186" height="11" rx="5" fill="#59647f"/>
${hasFootrest ? '<path d="M-146-122L-196-40Q-201-28-190-22Q-178-18-172-28L-118-112Z" fill="url(#fabric)"/>' : ""}
<path d="M-150-150Q-156-186-122-188L30-176L44-112H-120Q-146-116-150-150Z" fill="url(#fabric)"/>
<path d="M2-118C-4-220 22-330 52-424C60-446 84-452 102-444C120-436 122-418 116-398C92-310 76-210 68-128Q62-108 40-108H18Q4-108 2-118Z" fill="url(#back)"/>
<path d="M38-398C42-420 50-446 62-462C72-474 98-472 110-460C118-450 116-436 112-420L98-372C84-362 46-366 34-376Z" fill="${headrest}"/>
<path d="M-108-226Q-110-246-92-246H44Q56-246 54-232Q52-220 40-220H-76L-82-188H-104Z" fill="#1b2233"/>
<path d="M-92-246H44Q52-246 54-238H-104Q-100-246-92-246Z" fill="#59647f"/>`;

/** Screen and table for whoever sits behind the seat. */
const backOfSeat = `<g transform="translate(99 -330) rotate(15)"><rect x="-2" y="-58" width="15" height="118" rx="5" fill="#121826"/><rect x="9" y="-50" width="5" height="102" rx="2" fill="#7fd0ff"/></g>
<path d="M66-214L190-208Q196-207 196-202Q196-197 190-197L64-200Z" fill="#dfe3ec"/>
<path d="M148-208L152-240H174L171-207Z" fill="#fff" opacity=".8"/><path d="M150-222H173L171-207H148Z" fill="#f0a13a"/>`;

/** Runs from -560 to 500: screen and footwell, mattress, headboard with its lamp. */
const drawBed = ({ headrest }: CabinClass) => `
<path d="M-500-40V-226H420V-40Z" fill="url(#partition)"/><rect x="-500" y="-234" width="920" height="12" rx="6" fill="#b08a63"/>
<path d="M-560 0V-300Q-560-330-530-330H-474Q-448-330-448-304V0Z" fill="url(#shell)"/>
<rect x="-452" y="-302" width="14" height="140" rx="5" fill="#121826"/><rect x="-441" y="-294" width="5" height="124" rx="2" fill="#7fd0ff"/>
<path d="M-448-92H340V0H-448Z" fill="#3a3445"/><path d="M-448-92H340V-82H-448Z" fill="#241f2e"/>
<rect x="-436" y="-142" width="772" height="54" rx="20" fill="url(#fabric)"/>
<path d="M296-128V-262Q296-286 320-286H346V-110H314Q296-110 296-128Z" fill="${headrest}"/>
<g transform="translate(232 -172) rotate(-24)"><path d="M-70-22Q-78-38-58-38Q0-48 58-38Q78-38 70-22Q64 0 70 22Q78 38 58 38Q0 46-58 38Q-78 38-70 22Q-64 0-70-22Z" fill="url(#pillow)"/></g>
<path d="M-436-150Q-430-164-404-164Q-300-178-190-168T40-166Q72-168 78-146L86-84Q-20-66-170-74T-430-78Q-442-110-436-150Z" fill="url(#blanket)"/>
<path d="M4-167Q66-172 76-148L86-84Q54-78 22-77Q30-126 4-167Z" fill="#e8edf4"/>
<path d="M-330-168Q-320-120-336-74M-190-168Q-176-120-196-74M-60-168Q-44-120-62-72" fill="none" stroke="#fff" stroke-opacity=".14" stroke-width="5"/>
<path d="M340 0V-330Q340-400 404-400H470Q500-400 500-370V0Z" fill="url(#shell)"/>
<path d="M362-20V-324Q362-378 408-378H476" fill="none" stroke="#fff" stroke-opacity=".22" stroke-width="4"/>
<circle cx="306" cy="-330" r="140" fill="url(#lamp)"/><path d="M342-352H314" stroke="#59493a" stroke-width="6"/><path d="M294-362H322L332-326H284Z" fill="#fff3cf"/>`;

/**
 * Picks the furniture by class: one bed if it lies flat, otherwise five seats in a row.
 */
const listSeats = (cabin: CabinClass) => {
  // Placed at 600, the bed covers 40 to 1100 of the picture's 1200 units, which leaves no space
  // for a second one.
  if (cabin.isLieFlat) return place(600, FLOOR, 1, drawBed(cabin));
  // Tells premium, at 0.58 metres, from economy, at 0.47. It decides on size and spacing and also
  // on the footrest.
  const isWide = cabin.seatWidth > 0.5;
  // Wide seats are drawn a tenth larger and need more distance for their footrests: they stand at
  // -130, 370, 870 and so on, economy seats at -130, 242, 614, 986 and 1358.
  const [scale, step] = isWide ? [1.1, 500] : [1, 372];
  // Starting at -130 cuts off the first seat at the left edge but lets its table reach into the
  // picture, so the row seems to go on. The screen and table come before their own seat, whose
  // backrest covers their inner ends; the next seat is then drawn over both.
  return repeat(5, (index) =>
    place(index * step - 130, FLOOR, scale, backOfSeat + drawSeat(cabin, isWide)),
  );
};

/** Seats in front of the windows, seen from the aisle. */
export const drawFromSide = (cabin: CabinClass) => {
  // The headrest's colour isn't needed here, as drawSeat and drawBed take it from the cabin
  // themselves.
  const { fabric, shade, glow, wall } = cabin;
  // Later markup covers earlier markup, so the seats come last. Windows stand 296 apart from -140
  // on, and the wall's joints from 8 on, halfway between two windows. The bins have joints at 130,
  // 600 and 1070, with a handle midway at 365 and 835. Ids such as "fabric", "shell" and "bins"
  // also occur in drawFromFront with other gradients, so the two drawings must not share one SVG
  // document.
  return `<defs>
<linearGradient id="wall" x2="0" y2="1"><stop stop-color="#fff"/><stop offset=".45" stop-color="${wall}"/><stop offset="1" stop-color="#8c93ab"/></linearGradient>
<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#4f9fdc"/><stop offset=".6" stop-color="#a9d8f5"/><stop offset="1" stop-color="#fdf1d8"/></linearGradient>
<linearGradient id="fabric" x2="0" y2="1"><stop stop-color="${fabric}"/><stop offset="1" stop-color="${shade}"/></linearGradient>
<linearGradient id="back"><stop stop-color="${fabric}"/><stop offset="1" stop-color="${shade}"/></linearGradient>
<linearGradient id="blanket" x2="0" y2="1"><stop stop-color="#34608c"/><stop offset="1" stop-color="#1f3c5e"/></linearGradient>
<linearGradient id="shell" x2="1"><stop stop-color="#7a5a3e"/><stop offset=".5" stop-color="#b08a63"/><stop offset="1" stop-color="#8a6748"/></linearGradient>
<linearGradient id="bins" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#cdd3e2"/></linearGradient>
<linearGradient id="glow" x2="0" y2="1"><stop stop-color="${glow}" stop-opacity=".95"/><stop offset="1" stop-color="${glow}" stop-opacity="0"/></linearGradient>
<linearGradient id="partition" x2="0" y2="1"><stop stop-color="#efe7da"/><stop offset="1" stop-color="#c8bca9"/></linearGradient>
<linearGradient id="pillow" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#dfe3ee"/></linearGradient>
<radialGradient id="lamp"><stop stop-color="#ffe3a1" stop-opacity=".85"/><stop offset="1" stop-color="#ffe3a1" stop-opacity="0"/></radialGradient>
<clipPath id="pane"><rect x="-58" width="116" height="190" rx="50"/></clipPath></defs>
<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#wall)"/><rect y="96" width="${WIDTH}" height="300" fill="url(#glow)" opacity=".7"/>
${repeat(5, (index) => `<path d="M${index * 296 + 8} 100V${FLOOR}" stroke="#fff" stroke-opacity=".5" stroke-width="3"/>${drawWindow(index * 296 - 140)}`)}
<rect width="${WIDTH}" height="96" fill="url(#bins)"/>${repeat(3, (index) => `<path d="M${index * 470 + 130} 0V90" stroke="#a9b1c6" stroke-width="3"/><rect x="${index * 470 + 335}" y="66" width="60" height="12" rx="6" fill="#aeb6ca"/>`)}
<rect y="92" width="${WIDTH}" height="8" fill="#fff"/>
<rect y="${FLOOR - 22}" width="${WIDTH}" height="90" fill="#2a3350"/><rect y="${FLOOR - 22}" width="${WIDTH}" height="4" fill="${glow}"/>
${listSeats(cabin)}`;
};
