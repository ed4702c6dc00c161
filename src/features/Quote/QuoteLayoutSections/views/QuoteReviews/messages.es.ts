const screen = "features.Quote.QuoteLayoutSections.views.QuoteReviews";
const edit = "features.Quote.QuoteLayoutSections.components.Reviews.ReviewsEdit";

export default {
	[`${screen}.addReviews`]: "Agregar reseñas",
	[`${screen}.editReviews`]: "Elegir reseñas",
	[`${edit}.saveButtonLabel`]: "Guardar",
	[`${edit}.moreActionsRemoveLabel`]: "Quitar las reseñas",
	[`${edit}.serverValidationError`]: "Algo salió mal",
	[`${edit}.removeConfirmTitle`]: "Quitar las reseñas",
	[`${edit}.removeConfirmMessage`]: "¿Seguro que quieres quitar las reseñas?",
	[`${edit}.description`]:
		"Elige hasta 3. Las reseñas se ordenan de la mejor a la peor, y de la más nueva a la más antigua.",
	[`${edit}.deselectAll`]: "Quitar selección",
	[`${edit}.selectedReviewsCount`]: "{count} de {max} reseñas elegidas",
	[`${edit}.noReviews`]: "Todavía no hay reseñas",
	[`${edit}.reviewFrom`]: "Reseña de {name}",
	[`${edit}.anonymous`]: "Anónimo",
};
