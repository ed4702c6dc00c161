const id = "features.MoneyManagement.components.SpendingCategoriesSelection";

export default {
	[`${id}.navigationHeaderTitle`]: "Categorías de gasto",
	[`${id}.buttonLabel`]: "Guardar",
	[`${id}.mostFrequentSectionListHeaderTitle`]: "Elegidas con frecuencia",
	[`${id}.otherCategoriesSectionListHeaderTitle`]: "Otras categorías",
	[`${id}.minimumErrorBannerText`]: "Activa al menos una categoría de gasto para esta tarjeta",
	[`${id}.components.SpendingCategoryListHeader.allCategoriesSelectedText`]: "Todas activadas",
	[`${id}.components.SpendingCategoryListHeader.numberOfActiveCategoriesSelectedText`]:
		"{activatedCategoriesCount, plural, one {# activada} other {# activadas}}",
	[`${id}.components.SpendingCategoryListHeader.turnAllOnInteractiveText`]: "Activar todas",
	[`${id}.components.SpendingCategoryListHeader.turnAllOffInteractiveText`]: "Desactivar todas",
	[`${id}.components.SpendingCategoryListItem.seeBreakdownInteractableText`]: "Ver detalle",
};
