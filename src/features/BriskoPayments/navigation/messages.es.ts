export default {
	"features.BriskoPayments.utils.flowExitWarningTitle":
		"¿Salir de la configuración de Brisko Payments?",
	"features.BriskoPayments.utils.flowExitWarningMessage":
		"Tus clientes ya pueden pagar en línea, pero tienes que conectar tu cuenta bancaria para recibir los pagos.",
	"features.BriskoPayments.utils.cancelButton": "Cancelar",
	"features.BriskoPayments.utils.leaveButton": "Salir",
	"navigation.components.StackNavigation.topNavHeaderRightAccessibilityLabel": "Cerrar",
};
