export const messages = {
	nextDefaultButtonLabel: {
		id: "components.FullCarousel.components.FullCarouselSlide.nextDefaultButtonLabel",
		defaultMessage: "Next",
	},
	skipDefaultButtonLabel: {
		id: "components.FullCarousel.components.FullCarouselSlide.skipDefaultButtonLabel",
		defaultMessage: "Skip",
	},
};
