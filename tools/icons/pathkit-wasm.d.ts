/**
 * Types only the part of pathkit-wasm that the icon tools call. Operations typed as `Path | null`
 * can fail, so their result needs a check before the next call in a chain.
 */
declare module "pathkit-wasm" {
  export interface Path {
    stroke(options: { width: number; join: unknown; cap: unknown }): Path | null;
    op(other: Path, operation: unknown): Path | null;
    simplify(): Path | null;
    toCmds(): number[][];
  }

  export interface PathKit {
    NewPath(): Path;
    FromSVGString(path: string): Path | null;
    PathOp: { UNION: unknown; DIFFERENCE: unknown };
    StrokeJoin: { ROUND: unknown };
    StrokeCap: { ROUND: unknown };
    MOVE_VERB: number;
    CONIC_VERB: number;
    CLOSE_VERB: number;
  }

  export default function PathKitInit(options: { wasmBinary: Uint8Array }): Promise<PathKit>;
}
