export default {
	"features.Experiment.POS.hooks.whoseSale": "¿Esta venta es tuya?",
	"features.Experiment.POS.hooks.whoseSaleDescription":
		"Se cortó la conexión. Brisko tiene una venta de {total} que se empezó ahora mismo, y puede que un colega esté vendiendo lo mismo.",
	"features.Experiment.POS.hooks.mySale": "Es mía",
	"features.Experiment.POS.hooks.notMySale": "No es mía",
};
