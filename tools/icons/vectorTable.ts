import svgpath from 'svgpath';
import type { ArvoIconName } from '../../src/ui/design-system/icons/ArvoIcons';
import type { VectorDrawing } from '../../src/ui/design-system/icons/vectorDrawings';
import { type Drawing, draw, type Layer } from './drawing';
import { outlineOf } from './outline';
import { vectors } from './recipes/vectors';

const WORKING_SCALE = 40;

const compact = (layers: Layer[]) =>
  layers
    .map(({ path }) => svgpath(path).rel().round(2).toString())
    .join('')
    .replace(/ ?(-)/g, '$1');

const flatten = (drawing: Drawing) =>
  outlineOf(drawing, WORKING_SCALE)
    .map(([start, ...segments]) => {
      const rest = segments.map((segment) => (segment.length === 2 ? 'L' : 'Q') + segment.join(' '));
      return `M${(start as number[]).join(' ')}${rest.join('')}Z`;
    })
    .join('');

/** Lines stay lines, which is the shorter form; only drawings with clearings become areas. */
const vectorOf = (drawing: Drawing): VectorDrawing => {
  if (drawing.some(({ kind }) => kind === 'clear')) {
    const path = svgpath(flatten(drawing)).scale(1 / WORKING_SCALE).toString();
    return { area: compact([{ kind: 'area', path, width: 0 }]) };
  }
  const lines = drawing.filter(({ kind }) => kind === 'line');
  const areas = drawing.filter(({ kind }) => kind === 'area');
  return {
    ...(lines.length > 0 && { line: compact(lines) }),
    ...(areas.length > 0 && { area: compact(areas) }),
  };
};

export const makeVectorTable = () =>
  Object.fromEntries(
    Object.entries(vectors).map(([name, recipe]) => [name, vectorOf(draw(recipe))]),
  ) as Record<ArvoIconName, VectorDrawing>;
