export { BackButton, ForwardButton } from "./CarouselButtons";
export { CarouselDots, Dot, DotVariation } from "./CarouselDots";
export { FullCarousel } from "./FullCarousel";
export {
	CarouselAction,
	FullCarouselProvider,
	useFullCarousel,
	useFullCarouselDispatch,
} from "./FullCarouselProvider";
export { FullCarouselSlide, SlideContent, useMissingHeight } from "./FullCarouselSlide";
export { isSmallestScreenHeight } from "./isSmallestScreenHeight";
