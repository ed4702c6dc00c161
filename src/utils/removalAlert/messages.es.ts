export default {
	"features.Quote.utils.editWarningTitle": "Confirmar cambio",
	"features.Quote.utils.editWarningMessage":
		"Al cambiar un presupuesto firmado se elimina la firma del cliente.",
};
