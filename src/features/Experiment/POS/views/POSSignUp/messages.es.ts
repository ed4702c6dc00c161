export default {
	"features.Experiment.POS.views.POSSignUp.posSignUpHeader": "Vamos a que cobres. Rápido.",
};
