export { Carousel, type CarouselHandle } from "./Carousel";
export { useCarouselDimensions } from "./useCarouselDimensions";
