const view = "features.Experiment.POS.components.POSPaymentsReady";

export default {
	[`${view}.posPaymentsReadyModalTitle`]: "Todo listo para recibir cobros reales",
	[`${view}.posPaymentsReadyModalButton`]: "Entendido",
};
