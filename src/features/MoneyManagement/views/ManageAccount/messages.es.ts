/**
 * Maps the message ids of the account screen to their Spanish texts. Each key has to equal an id
 * in messages.ts, so the prefix is the same in both.
 */
const id = "features.MoneyManagement.views.ManageAccount";

/**
 * The spaces around "y" are part of the text, because Footer puts it straight between two links.
 */
export default {
	[`${id}.pageTitle`]: "Administrar cuenta",
	[`${id}.overviewTitle`]: "Resumen",
	[`${id}.accountDetailsTitle`]: "Datos de la cuenta",
	[`${id}.routingNumberSection`]: "Número de ruta",
	[`${id}.accountNumberSection`]: "Número de cuenta",
	[`${id}.bankInfoSection`]: "Banco",
	[`${id}.bankInformation`]:
		"Fifth Third Bank N.A., Member FDIC\n38 Fountain Square Plaza Cincinnati,\nOH 45263",
	[`${id}.disclosuresTitle`]: "Avisos legales",
	[`${id}.disclosuresMessage`]:
		"Vantorel Inc., que opera como Brisko, colabora con Stripe Payments Company para los servicios de transmisión de dinero y de cuenta, con los fondos depositados en Fifth Third Bank N.A., Member FDIC. Las tarjetas Brisko Money Visa® Commercial funcionan con Stripe y las emite Celtic Bank.",
	[`${id}.and`]: " y ",
	[`${id}.TermsOfService`]: "Condiciones del servicio",
};
