export default {
	"features.BriskoPayments.components.PayoutAccountOverlay.title": "Cuenta para depósitos",
	"features.BriskoPayments.components.PayoutAccountOverlay.connectedBank":
		"Tus depósitos llegan a esta cuenta:",
	"features.BriskoPayments.components.PayoutAccountOverlay.accountEnding":
		"Cuenta terminada en {last4}",
	"features.BriskoPayments.components.PayoutAccountOverlay.replaceExplanation":
		"Si conectas otra cuenta bancaria, la nueva recibirá todos los depósitos desde ese momento. Los que ya están en camino llegarán a la cuenta actual.",
	"features.BriskoPayments.components.PayoutAccountOverlay.connectExplanation":
		"Conecta una cuenta bancaria para recibir lo que tus clientes pagan en línea.",
	"features.BriskoPayments.components.PayoutAccountOverlay.whyPlaid": "Cómo se conectan los bancos",
	"features.BriskoPayments.components.PayoutAccountOverlay.connectButton":
		"Conectar cuenta bancaria",
	"features.BriskoPayments.components.PayoutAccountOverlay.replaceButton":
		"Conectar otra cuenta bancaria",
};
