const step = "features.Experiment.POS.components.POSPlaidOnboarding";

export default {
	[`${step}.continueButton`]: "Continuar",
	[`${step}.stepTitle`]: "Paso 2",
	[`${step}.connectToPlaidTitle`]: "Conéctate a Plaid",
	[`${step}.connectToPlaidDescription`]:
		"Para depositar tus cobros en tu cuenta bancaria necesitamos tus datos a través de Plaid.",
};
