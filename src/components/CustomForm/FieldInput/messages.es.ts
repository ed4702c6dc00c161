const id = "components.CustomForm.components.FieldInput";

export default {
	[`${id}.selectPlaceholder`]: "Seleccionar...",
	[`${id}.requiredFieldPlaceholder`]: "La respuesta es obligatoria",
	[`${id}.required`]: "Obligatorio",
};
