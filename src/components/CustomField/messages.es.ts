export default {
	"components.CustomField.CustomFieldEdit.length": "Largo",
	"components.CustomField.CustomFieldEdit.width": "Ancho",
	"components.CustomField.CustomFieldEdit.someCustomFieldsAreReadOnly":
		"Algunos campos personalizados de {appName} no se pueden editar",
	"components.CustomField.CustomFieldEdit.allCustomFieldsAreReadOnly":
		"Los campos personalizados de {appName} no se pueden editar",
	"components.CustomField.CustomFieldDisplay.true": "Sí",
	"components.CustomField.CustomFieldDisplay.false": "No",
	"components.CustomField.CustomFieldDisplay.urlCopiedSuccessfullyMessage": "URL copiada",
};
