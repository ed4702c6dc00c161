export default {
	"features.BriskoPayments.views.ManualConnection.title": "Agrega los datos de tu banco",
	"features.BriskoPayments.views.ManualConnection.subtitle":
		"Tus depósitos llegarán a esta cuenta. Encuentras los números en un cheque o en la app de tu banco.",
	"features.BriskoPayments.views.ManualConnection.saveButtonLabel": "Guardar",
	"features.BriskoPayments.views.ManualConnection.defaultError":
		"No se pudo conectar tu cuenta bancaria. Revisa los datos y vuelve a intentarlo.",
	"features.BriskoPayments.views.ManualConnection.accountHolderNameAccessibilityLabel":
		"Nombre del titular",
	"features.BriskoPayments.views.ManualConnection.accountHolderNamePlaceholder":
		"Nombre del titular",
	"features.BriskoPayments.views.ManualConnection.accountHolderNameRequiredInlineError":
		"Escribe el nombre del titular de la cuenta",
	"features.BriskoPayments.views.ManualConnection.routingNumberAccessibilityLabel":
		"Número de ruta",
	"features.BriskoPayments.views.ManualConnection.routingNumberPlaceholder": "Número de ruta",
	"features.BriskoPayments.views.ManualConnection.routingNumberRequiredInlineError":
		"Escribe el número de ruta",
	"features.BriskoPayments.views.ManualConnection.routingNumberInvalid":
		"Un número de ruta tiene 9 dígitos",
	"features.BriskoPayments.views.ManualConnection.transitAndInstitutionNumberAccessibilityLabel":
		"Número de tránsito e institución",
	"features.BriskoPayments.views.ManualConnection.transitAndInstitutionNumberPlaceholder":
		"Número de tránsito e institución",
	"features.BriskoPayments.views.ManualConnection.transitAndInstitutionNumberRequiredInlineError":
		"Escribe el número de tránsito e institución",
	"features.BriskoPayments.views.ManualConnection.transitAndInstitutionNumberInvalid":
		"Los dos números juntos tienen 8 dígitos: 5 de la sucursal y 3 del banco",
	"features.BriskoPayments.views.ManualConnection.accountNumberAccessibilityLabel":
		"Número de cuenta",
	"features.BriskoPayments.views.ManualConnection.accountNumberPlaceholder": "Número de cuenta",
	"features.BriskoPayments.views.ManualConnection.accountNumberRequiredInlineError":
		"Escribe el número de cuenta",
	"features.BriskoPayments.views.ManualConnection.accountNumberInvalid":
		"Un número de cuenta tiene de 4 a 17 dígitos",
	"features.BriskoPayments.views.ManualConnection.confirmAccountNumberAccessibilityLabel":
		"Confirma el número de cuenta",
	"features.BriskoPayments.views.ManualConnection.confirmAccountNumberPlaceholder":
		"Confirma el número de cuenta",
	"features.BriskoPayments.views.ManualConnection.confirmAccountNumberRequiredInlineError":
		"Escribe otra vez el número de cuenta",
	"features.BriskoPayments.views.ManualConnection.confirmAccountNumberInvalid":
		"Los números de cuenta no coinciden",
};
