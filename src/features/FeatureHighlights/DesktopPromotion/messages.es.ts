const id = "features.FeatureHighlights.DeskopPromotion";

export default {
	[`${id}.desktopPromotionHeading`]: "Descubre todo lo que Brisko puede hacer",
	[`${id}.desktopPromotionSubText`]:
		"Accede a todas las herramientas de Brisko que te ahorran tiempo, como:",
	[`${id}.firstFeatureHighlight`]: "Una agenda potente que se ve completa",
	[`${id}.secondFeatureHighlight`]: "Formularios de reserva en línea a tu medida",
	[`${id}.thirdFeatureHighlight`]: "Seguimiento automático de presupuestos y facturas",
	[`${id}.fourthFeatureHighlight`]: "Costos por trabajo y cobros automáticos",
	[`${id}.desktopPromotionMessage`]:
		"Inicia sesión en tu computadora desde el correo que está en tu bandeja de entrada.",
	[`${id}.desktopPromotionConfirmText`]: "Entendido",
};
