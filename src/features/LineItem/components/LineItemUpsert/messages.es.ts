export default {
	"features.LineItem.components.LineItemUpsert.lineItemAddModalTitle": "Agregar artículo",
	"features.LineItem.components.LineItemUpsert.lineItemEditModalTitle": "Editar artículo",
	"features.LineItem.components.LineItemUpsert.serverValidationError":
		"No se puede guardar el artículo. Hay que hacer estos cambios:",
	"features.LineItem.components.LineItemUpsert.removalError": "No se puede quitar el artículo:",
	"features.LineItem.components.LineItemUpsert.uploadFailed":
		"Esta imagen no se pudo subir y no se guardará. Tócala para elegir otra vez.",
	"features.LineItem.components.LineItemUpsert.save": "Guardar",
	"features.LineItem.components.LineItemUpsert.typeDropdownLabel": "Tipo",
	"features.LineItem.components.LineItemUpsert.product": "Producto",
	"features.LineItem.components.LineItemUpsert.service": "Servicio",
	"features.LineItem.components.LineItemUpsert.lineItemNameLabel": "Nombre",
	"features.LineItem.components.LineItemUpsert.productOrServiceNameRequired": "Escribe un nombre",
	"features.LineItem.components.LineItemUpsert.lineItemDescriptionLabel": "Descripción",
	"features.LineItem.components.LineItemUpsert.lineItemUnitPriceLabel": "Precio",
	"features.LineItem.components.LineItemUpsert.lineItemQuantityLabel": "Cantidad",
	"features.LineItem.components.LineItemUpsert.serviceDate": "Fecha del servicio",
	"features.LineItem.components.LineItemUpsert.itemTotal": "Total del artículo",
	"features.LineItem.components.LineItemUpsert.attachImage": "Imagen",
	"features.LineItem.components.LineItemUpsert.addImage": "Agregar imagen",
	"features.LineItem.components.LineItemUpsert.imageWord": "imagen",
	"features.LineItem.components.LineItemUpsert.saveAsProductOrService":
		"Guardar en productos y servicios",
	"features.LineItem.components.LineItemUpsert.taxable": "Gravable",
	"features.LineItem.components.LineItemUpsert.markAsOptionalLabel": "Opcional",
	"features.LineItem.components.LineItemUpsert.markAsOptionalDescription":
		"El cliente puede dejarlo fuera",
	"features.LineItem.components.LineItemUpsert.recommendLineItemLabel": "Recomendado",
	"features.LineItem.components.LineItemUpsert.recommendLineItemDescription":
		"Ya marcado cuando el cliente abre el presupuesto",
	"features.LineItem.components.LineItemUpsert.removeLineItemLabel": "Quitar artículo",
	"features.LineItem.components.LineItemUpsert.removeConfirmTitle": "¿Quitar el artículo?",
	"features.LineItem.components.LineItemUpsert.cancelFileUploadTitle": "¿Detener la subida?",
	"features.LineItem.components.LineItemUpsert.cancelFileUploadDetail":
		"La imagen no se guardará con el artículo.",
	"features.LineItem.components.LineItemUpsert.cancelFileUploadCancel": "Seguir subiendo",
	"features.LineItem.components.LineItemUpsert.cancelFileUploadStop": "Detener",
};
