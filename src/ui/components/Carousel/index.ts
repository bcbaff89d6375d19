export { Carousel } from "./Carousel";
export { getPage } from "./getPage";
export { Pagination, type PaginationProps } from "./Pagination";
export { useMouseDrag } from "./useMouseDrag";
