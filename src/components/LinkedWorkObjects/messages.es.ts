const block = "components.LinkedWorkObjects";
const row = `${block}.components.LinkedWorkObjectsActionItem`;

export default {
	[`${block}.createdFromTitle`]: "Creado a partir de",
	[`${block}.usedForTitle`]: "Usado para",
	[`${block}.ListItemTitleRequest`]: "Solicitud",
	[`${block}.ListItemTitleQuote`]: "Presupuesto #{objectNumber}",
	[`${block}.ListItemTitleJob`]: "Trabajo #{objectNumber}",
	[`${row}.createdFromRequestLabel`]:
		"Creado a partir de {itemCount, plural, one {una solicitud} other {# solicitudes}}",
	[`${row}.createdFromQuoteLabel`]:
		"Creado a partir {itemCount, plural, one {del presupuesto '#'{firstObjectNumber}} other {de # presupuestos}}",
	[`${row}.createdFromJobsLabel`]:
		"Creado a partir {itemCount, plural, one {del trabajo '#'{firstObjectNumber}} other {de # trabajos}}",
	[`${row}.usedForRequestLabel`]:
		"Usado para {itemCount, plural, one {una solicitud} other {# solicitudes}}",
	[`${row}.usedForQuoteLabel`]:
		"Usado para {itemCount, plural, one {el presupuesto '#'{firstObjectNumber}} other {# presupuestos}}",
	[`${row}.usedForJobsLabel`]:
		"Usado para {itemCount, plural, one {el trabajo '#'{firstObjectNumber}} other {# trabajos}}",
};
