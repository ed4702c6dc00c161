export default {
	"components.FullCarousel.components.FullCarouselSlide.nextDefaultButtonLabel": "Siguiente",
	"components.FullCarousel.components.FullCarouselSlide.skipDefaultButtonLabel": "Omitir",
};
