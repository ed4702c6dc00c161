const id = "features.Task.components.TitleAndDescription";

export default {
	[`${id}.title`]: "Título",
	[`${id}.titleValidation`]: "Falta el título",
	[`${id}.description`]: "Descripción",
};
