export default {
	"components.DiscountUpsert.addDiscount": "Agregar descuento",
	"components.DiscountUpsert.editDiscount": "Editar descuento",
	"components.DiscountUpsert.inputFieldPlaceholder": "Descuento",
	"components.DiscountUpsert.discountSaveButton": "Guardar descuento",
	"components.DiscountUpsert.removeDiscount": "Quitar descuento",
	"components.DiscountUpsert.negativeNumberError": "Escribe un número mayor que cero",
	"components.DiscountUpsert.tooHighError": "El descuento no puede superar el total",
	"components.DiscountUpsert.serverValidationError":
		"No se puede guardar el descuento. Hay que hacer estos cambios:",
	"components.DiscountUpsert.components.percentLabel": "Porcentaje (%)",
	"components.DiscountUpsert.components.fixedLabel": "Fijo",
};
