export default {
	"features.Home.components.ProductMarketing.components.BriskoPaymentsDiscoverCard.briskoPaymentsDiscoverCardTitleFasterVariant":
		"Cobra más rápido",
	"features.Home.components.ProductMarketing.components.BriskoPaymentsDiscoverCard.briskoPaymentsDiscoverCardTitleEasierVariant":
		"Cobra de la forma más fácil",
	"features.Home.components.ProductMarketing.components.BriskoPaymentsDiscoverCard.briskoPaymentsDiscoverCardTitleElevatedVariant":
		"Lleva tus cobros a otro nivel",
	"features.Home.components.ProductMarketing.components.BriskoPaymentsDiscoverCard.briskoPaymentsDiscoverCardDescriptionCA":
		"Cobra con tarjeta sin salir de Brisko",
	"features.Home.components.ProductMarketing.components.BriskoPaymentsDiscoverCard.briskoPaymentsDiscoverCardDescriptionUS":
		"Cobra con tarjeta y por banco sin salir de Brisko",
	"features.Home.components.ProductMarketing.components.BriskoPaymentsDiscoverCard.briskoPaymentsDiscoverCardCTAText":
		"Más información -->",
	"features.Home.components.ProductMarketing.components.BriskoPaymentsDiscoverCard.briskoPaymentsDiscoverCardAccessibilityLabel":
		"Cobra con tarjeta sin salir de Brisko. ¡Más información!",
};
