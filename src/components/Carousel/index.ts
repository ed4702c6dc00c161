export { Carousel } from "./Carousel";
export { useCarouselDimensions } from "./useCarouselDimensions";
export type { CarouselHandle } from "./useCarouselScroll";
