const selector = "features.LineItem.components.LineItemSelector";

export default {
	[`${selector}.LineItemSearch`]: "Agregar artículo",
	[`${selector}.createLineItem`]: "Crear artículo",
	[`${selector}.lineItemSearchA11YHint`]: "Busca productos y servicios",
	[`${selector}.lineitemSearchA11YLabel`]: "Buscar",
	[`${selector}.searchLineItem`]: "Buscar artículos",
	[`${selector}.serverValidationError`]: "No se pudo agregar el artículo",
	[`${selector}.serverNetworkError`]: "Error de red",
	[`${selector}.components.TopBanner.networkError`]:
		"No se pudieron cargar los artículos. Desliza hacia abajo para intentarlo de nuevo",
	[`${selector}.components.MultiSelectSearchFooter.selected`]:
		"{selectedCount, plural, one {# seleccionado} other {# seleccionados}}",
	[`${selector}.components.MultiSelectSearchFooter.deselectAll`]: "Quitar selección",
	[`${selector}.components.LineItemList.lineItemList`]: "Lista de artículos",
	[`${selector}.components.LineItemList.emptyList`]: "No hay artículos.",
	[`${selector}.components.LineItemList.emptySearch`]: 'No hay artículos con "{searchTerm}"',
	[`${selector}.components.LineItemList.addTyped`]: 'Agregar "{searchTerm}"',
};
