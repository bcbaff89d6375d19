import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import PathKitInit, { type Path } from 'pathkit-wasm';
import svgpath from 'svgpath';
import type { Drawing, Layer } from './drawing';
import { type Contour, orient } from './winding';

const wasm = createRequire(import.meta.url).resolve('pathkit-wasm/bin/pathkit.wasm');
const kit = await PathKitInit({ wasmBinary: readFileSync(wasm) });
const { UNION, DIFFERENCE } = kit.PathOp;

const must = <T>(value: T | null, step: string): T => {
  if (value === null) throw new Error(`The path library failed to ${step}`);
  return value;
};

const regionOf = (layer: Layer, scale: number): Path => {
  const data = svgpath(layer.path).scale(scale).toString();
  const body = must(kit.FromSVGString(data), `read ${data}`);
  if (layer.width === 0) return must(body.simplify(), 'simplify an area');
  const rim = must(
    body.copy().stroke({
      width: layer.width * scale,
      join: kit.StrokeJoin.ROUND,
      cap: kit.StrokeCap.ROUND,
    }),
    'stroke a line',
  );
  return layer.kind === 'clear' ? must(rim.op(body, UNION), 'widen a clearing') : rim;
};

/** The drawing as one filled shape, in contours for the non-zero rule, on a grid `scale` times as fine. */
export const outlineOf = (drawing: Drawing, scale: number): Contour[] => {
  let shape = kit.NewPath();
  for (const layer of drawing) {
    const operation = layer.kind === 'clear' ? DIFFERENCE : UNION;
    shape = must(shape.op(regionOf(layer, scale), operation), 'combine layers');
  }
  return orient(contoursOf(must(shape.simplify(), 'simplify a shape')));
};

const contoursOf = (path: Path): Contour[] => {
  const contours: Contour[] = [];
  for (const [verb, ...points] of path.toCmds()) {
    const contour = contours.at(-1);
    if (verb === kit.MOVE_VERB) contours.push([points]);
    else if (verb === kit.LINE_VERB || verb === kit.QUAD_VERB) contour?.push(points);
    // Half the weighted control point is close enough: conics come from short arcs only.
    else if (verb === kit.CONIC_VERB) contour?.push(points.slice(0, 4));
    else if (verb !== kit.CLOSE_VERB) throw new Error(`Unexpected path verb ${verb}`);
  }
  return contours.filter((contour) => contour.length > 2);
};
