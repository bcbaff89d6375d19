/**
 * Covers at 60 percent, so what lies below still shines through.
 */
export const BACKDROP_COLOR = "rgba(78, 74, 65, 0.6)";
