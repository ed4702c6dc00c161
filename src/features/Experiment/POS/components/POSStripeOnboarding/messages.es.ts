const step = "features.Experiment.POS.components.POSStripeOnboarding";

export default {
	[`${step}.step1Title`]: "Paso 1",
	[`${step}.connectToStripeTitle`]: "Conéctate a Stripe",
	[`${step}.connectToStripeDescription`]:
		"Para cobrar necesitas una cuenta en Stripe, nuestro proveedor de pagos, y verificar allí tu identidad.",
	[`${step}.connectToStripeButton`]: "Continuar",
	[`${step}.consentText`]: "Al continuar aceptas ",
	[`${step}.dataProcessingPolicyOverlayLink`]: "la política de tratamiento de datos de Brisko",
};
