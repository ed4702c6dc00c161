export default {
	"features.Experiment.POS.views.POSSignUp.posSignUpHeader": "Te ayudamos a cobrar. Rápido.",
};
