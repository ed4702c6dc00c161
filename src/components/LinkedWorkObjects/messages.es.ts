const block = "components.LinkedWorkObjects";
const row = `${block}.components.LinkedWorkObjectsActionItem`;

export default {
	[`${block}.createdFromTitle`]: "Viene de",
	[`${block}.usedForTitle`]: "Se usó para",
	[`${block}.ListItemTitleRequest`]: "Solicitud",
	[`${block}.ListItemTitleQuote`]: "Presupuesto #{objectNumber}",
	[`${block}.ListItemTitleJob`]: "Trabajo #{objectNumber}",
	[`${row}.createdFromRequestLabel`]:
		"Viene de {itemCount, plural, one {una solicitud} other {# solicitudes}}",
	[`${row}.createdFromQuoteLabel`]:
		"Viene {itemCount, plural, one {del presupuesto '#'{firstObjectNumber}} other {de # presupuestos}}",
	[`${row}.createdFromJobsLabel`]:
		"Viene {itemCount, plural, one {del trabajo '#'{firstObjectNumber}} other {de # trabajos}}",
	[`${row}.usedForRequestLabel`]:
		"Se usó para {itemCount, plural, one {una solicitud} other {# solicitudes}}",
	[`${row}.usedForQuoteLabel`]:
		"Se usó para {itemCount, plural, one {el presupuesto '#'{firstObjectNumber}} other {# presupuestos}}",
	[`${row}.usedForJobsLabel`]:
		"Se usó para {itemCount, plural, one {el trabajo '#'{firstObjectNumber}} other {# trabajos}}",
};
