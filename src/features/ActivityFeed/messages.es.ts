const id = "features.ActivityFeed";

export default {
	[`${id}.headerTitle`]: "Actividad",
	[`${id}.onboardingMessage`]: "Mira aquí lo que pasa en tu empresa para seguirle el pulso.",
	[`${id}.components.EmptyStateCard.emptyStateMessage`]: "No hay actividad",
	[`${id}.components.ActivityFeedCard.alertDotA11YLabel`]: "Sin leer",
};
