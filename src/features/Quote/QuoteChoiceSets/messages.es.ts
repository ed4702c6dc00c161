const id = "features.Quote.QuoteChoiceSets" as const;
const view = `${id}.views.quoteChoiceSet` as const;

export default {
	[`${view}.newTitle`]: "Nuevo grupo de opciones",
	[`${view}.reviewTitle`]: "Revisar el grupo de opciones",
	[`${view}.nameInputPlaceholder`]: "Nombre del grupo de opciones",
	[`${view}.addItemsButton`]: "Agregar artículos",
	[`${view}.namingStepButton`]: "Continuar",
	[`${view}.saveButton`]: "Agregar el grupo",
	[`${view}.addToChoiceSet`]: "Continuar",
	[`${view}.minimumOptionError`]:
		"Para guardar un grupo de opciones hacen falta al menos 2 artículos.",
	[`${view}.maximumOptionError`]: "Solo puedes agregar hasta 5 artículos.",
	[`${view}.nameRequiredError`]: "Falta el nombre",
	[`${view}.nameMaxLengthError`]: "El nombre debe tener menos de 255 caracteres",
	[`${id}.views.optionSetListLabel`]: "Artículos del grupo de opciones",
	[`${id}.views.optionSetListHint`]: "Artículos de este grupo de opciones",
	[`${id}.preSelected`]: "Preseleccionado",
	[`${id}.moreActions`]: "Más acciones",
	[`${id}.removeOption`]: "Quitar el artículo",
};
