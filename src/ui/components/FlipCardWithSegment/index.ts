export { FlipCardWithSegment } from "./FlipCardWithSegment";
