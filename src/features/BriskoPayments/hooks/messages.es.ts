export default {
	"features.BriskoPayments.hooks.payoutAccountConnected": "Cuenta para depósitos conectada",
};
