export { BackButton, ForwardButton } from "./CarouselButtons";
export { CarouselDots, Dot, DotVariation } from "./CarouselDots";
export { FullCarousel } from "./FullCarousel";
export {
	CarouselAction,
	FullCarouselProvider,
	useFullCarousel,
	useFullCarouselDispatch,
} from "./FullCarouselProvider";
export { FullCarouselSlide } from "./FullCarouselSlide";
export { isSmallestScreenHeight } from "./isSmallestScreenHeight";
export { SlideContent, useMissingHeight } from "./SlideContent";
