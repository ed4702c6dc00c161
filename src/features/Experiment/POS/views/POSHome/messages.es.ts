const home = "features.Experiment.POS.views.POSHome";
const progress = `${home}.components.BriskoPaymentsSetupProgress`;

export default {
	[`${home}.collectPayment`]: "Cobrar",
	[`${home}.tryDemo`]: "Probar una demo de cobro",
	[`${progress}.unavailableMessage`]:
		"Aún no puedes cobrar aquí. El propietario de la cuenta o nuestro equipo de ayuda pueden resolverlo.",
	[`${progress}.ownerSellsMessage`]:
		"Solo el propietario de la cuenta puede empezar aquí una venta nueva. Tú puedes cobrar lo que ya está facturado: ábrelo en Pagos.",
	[`${progress}.startStripeSetup`]: "Paso 1: Conéctate a Stripe para cobrar",
	[`${progress}.startSetup`]: "Empezar",
	[`${progress}.stripeSetupInProgress`]: "Paso 1: Stripe aún necesita algunas respuestas",
	[`${progress}.continueSetup`]: "Continuar",
	[`${progress}.stripeSetupPending`]:
		"Paso 1: Stripe está revisando tus datos. Puede tardar unos días.",
	[`${progress}.additionalVerificationRequired`]:
		"Paso 1: Stripe necesita más datos para verificarte",
	[`${progress}.stripeSetupCompleted`]: "Paso 1: Conectado a Stripe",
	[`${progress}.startPlaidSetup`]: "Paso 2: Conecta tu banco con Plaid para recibir tu dinero",
	[`${progress}.plaidConnectionBroken`]: "Paso 2: La conexión con tu banco está interrumpida",
	[`${progress}.fixConnection`]: "Arreglar la conexión",
	[`${progress}.plaidSetupCompleted`]: "Paso 2: Tu banco está conectado",
};
