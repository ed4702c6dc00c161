const components = "components.CustomForm.components";
const id = `${components}.FieldView`;

export default {
	[`${id}.emptyA11yValue`]: "vacío",
	[`${id}.emptyValueText`]: "—",
	[`${id}.toggleOn`]: "Sí",
	[`${id}.toggleOff`]: "No",
	[`${components}.CheckboxView.checkedA11yValue`]: "marcado",
	[`${components}.CheckboxView.uncheckedA11yValue`]: "sin marcar",
	[`${components}.AttachmentsView.uploaded`]: "{current} de {max} subidas",
};
