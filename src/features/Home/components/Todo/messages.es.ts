/**
 * Spanish texts of the to-do list, keyed by the same ids as the descriptors in messages.ts. A text
 * has to keep the placeholder names of its English counterpart, {number} or {amount}, because the
 * hooks pass the values under these names.
 */
const id = "features.Home.components.Todo";

export default {
	[`${id}.todoHeading`]: "Por hacer",
	[`${id}.caughtUp`]: "¡Estás al día!",
	[`${id}.coffee`]: "Disfruta una taza de café ☕\uFE0F",
	[`${id}.connectBankAccount`]: "Agrega una cuenta bancaria para tus depósitos",
	[`${id}.undepositedFunds`]: "{amount} la esperan",
	[`${id}.bankAccountBroken`]: "Vuelve a conectar tu cuenta bancaria",
	[`${id}.bankAccountBrokenDetail`]: "Los depósitos no pueden llegar",
	[`${id}.additionalVerificationRequired`]: "Verifica algunos datos más para tus pagos",
	[`${id}.hostedOnboardingRequired`]: "Termina de configurar tus pagos",
	[`${id}.pastDueInvoices`]:
		"{number} {number, plural, one {factura vencida} other {facturas vencidas}}",
	[`${id}.actionRequiredJobs`]:
		"{number} {number, plural, one {trabajo requiere} other {trabajos requieren}} atención",
	[`${id}.invoicingRequiredJobs`]:
		"{number} {number, plural, one {trabajo} other {trabajos}} por facturar",
	[`${id}.changesRequestedQuotes`]:
		"{number} {number, plural, one {presupuesto} other {presupuestos}} por cambiar",
	[`${id}.approvedQuotes`]:
		"{number} {number, plural, one {presupuesto aprobado} other {presupuestos aprobados}}",
	[`${id}.newRequests`]:
		"{number} {number, plural, one {solicitud nueva} other {solicitudes nuevas}}",
	[`${id}.completedRequests`]:
		"{number} {number, plural, one {solicitud evaluada} other {solicitudes evaluadas}}",
	[`${id}.clientSetup`]: "Agrega tu primer cliente",
	[`${id}.quoteSetup`]: "Escribe tu primer presupuesto",
	[`${id}.sampleQuoteAwaitingResponse`]: "Aprueba el presupuesto de ejemplo",
	[`${id}.scheduleSetup`]: "Echa un vistazo a tu agenda",
	[`${id}.tryZuDesktop`]: "Prueba Brisko en tu computadora",
};
