export default {
	"features.Home.components.ProductMarketing.productMarketingHeading": "Descubre",
	"features.Home.components.ProductMarketing.productMarketingListAccessibilityLabel":
		"Lista de novedades",
	"features.Home.components.ProductMarketing.productMarketingDismissButtonAccessibilityLabel":
		"Descartar las novedades",
	"features.Home.components.ProductMarketing.components.DesktopHomeCard.desktopHomeCardTitle":
		"Informes y marketing avanzados",
	"features.Home.components.ProductMarketing.components.DesktopHomeCard.desktopHomeCardDescription":
		"Haz aún más en línea en {address}.",
	"features.Home.components.ProductMarketing.components.DesktopHomeCard.desktopHomeCardCTAText":
		"Explorar ahora -->",
	"features.Home.components.ProductMarketing.components.DesktopHomeCard.desktopHomeCardAccessibilityLabel":
		"Informes y marketing avanzados. Haz aún más en línea en {address}.",
	"features.Home.components.ProductMarketing.components.ReviewsCard.reviewsCardTitle":
		"Consigue más reseñas de 5 estrellas",
	"features.Home.components.ProductMarketing.components.ReviewsCard.reviewsCardDescription":
		"Recibe reseñas sin interrumpir tu trabajo.",
	"features.Home.components.ProductMarketing.components.ReviewsCard.reviewsCardCTAText":
		"Más reseñas -->",
	"features.Home.components.ProductMarketing.components.ReviewsCard.reviewsCardAccessibilityLabel":
		"Consigue más reseñas de 5 estrellas. Recibe reseñas sin interrumpir tu trabajo. ¡Más reseñas!",
	"features.Home.components.ProductMarketing.components.CampaignsCard.campaignsCardTitle":
		"Nuevos ingresos de clientes de siempre",
	"features.Home.components.ProductMarketing.components.CampaignsCard.campaignsCardDescription":
		"Envía correos con tu marca para que vuelvan.",
	"features.Home.components.ProductMarketing.components.CampaignsCard.campaignsCardCTAText":
		"Lanzar campañas -->",
	"features.Home.components.ProductMarketing.components.CampaignsCard.campaignsCardAccessibilityLabel":
		"Nuevos ingresos de clientes de siempre. Envía correos con tu marca para que vuelvan. ¡Lanzar campañas!",
	"features.Home.components.ProductMarketing.components.CommunityForumCard.communityForumCardTitle":
		"Conecta con otros profesionales en nuestro foro",
	"features.Home.components.ProductMarketing.components.CommunityForumCard.communityForumCardDescription":
		"Comparte consejos con tu cuenta de Brisko",
	"features.Home.components.ProductMarketing.components.CommunityForumCard.communityForumCardCTAText":
		"Entrar ahora -->",
	"features.Home.components.ProductMarketing.components.CommunityForumCard.communityForumCardAccessibilityLabel":
		"Conecta con otros profesionales en nuestro foro. Comparte consejos con tu cuenta de Brisko. ¡Entrar ahora!",
};
