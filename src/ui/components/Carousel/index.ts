export { Carousel, type CarouselProps } from "./Carousel";
export { Pagination } from "./Pagination";
