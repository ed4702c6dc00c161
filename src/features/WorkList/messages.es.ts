const words =
	"clients {clientes} requests {solicitudes} quotes {presupuestos} jobs {trabajos} invoices {facturas} payments {pagos} properties {propiedades}";
const none =
	"clients {Ningún cliente} requests {Ninguna solicitud} quotes {Ningún presupuesto} jobs {Ningún trabajo} invoices {Ninguna factura} payments {Ningún pago}";

export default {
	"features.WorkList.clientsAndWork": "clientes, trabajos y más",
	"features.WorkList.clients": "Clientes",
	"features.WorkList.requests": "Solicitudes",
	"features.WorkList.quotes": "Presupuestos",
	"features.WorkList.jobs": "Trabajos",
	"features.WorkList.invoices": "Facturas",
	"features.WorkList.payments": "Pagos",
	"features.WorkList.leads": "Prospectos",
	"features.WorkList.active": "Activos",
	"features.WorkList.archived": "Archivados",

	"features.WorkList.searchPlaceholder": `Buscar {type, select, ${words} other {{type}}}`,
	"features.WorkList.workListLabel": `Lista de {displayLabel, select, ${words} other {{displayLabel}}}`,
	"features.WorkList.searchResultListA11YLabel": "Resultados de la búsqueda",
	"features.WorkList.recentActiveListLabel": `Actividad reciente: {displayLabel, select, ${words} other {{displayLabel}}}`,
	"features.WorkList.statusListLabel": "Actividad reciente, “{status}”",

	"features.WorkList.noMatch":
		"{searchContext, select, client {Ningún cliente} request {Ninguna solicitud} quote {Ningún presupuesto} job {Ningún trabajo} invoice {Ninguna factura} payment {Ningún pago} other {Nada}} con “{searchString}”",
	"features.WorkList.noneWithStatus": `{displayLabel, select, ${none} other {Nada}} en “{status}”`,
	"features.WorkList.noWorkTitle": "Aún no hay nada que buscar",
	"features.WorkList.noWorkDescription": "Aquí estarán tus clientes y lo que haces para ellos.",
	"features.WorkList.noClientsTitle": "Aún no hay clientes",
	"features.WorkList.noClientsDescription":
		"Aquí estarán todos tus clientes, con números y direcciones.",
	"features.WorkList.addClient": "Agregar cliente",
	"features.WorkList.noRequestsTitle": "Aún no hay solicitudes",
	"features.WorkList.noRequestsDescription": "Aquí estará lo que te piden tus clientes.",
	"features.WorkList.addRequest": "Crear solicitud",
	"features.WorkList.noQuotesTitle": "Aún no hay presupuestos",
	"features.WorkList.noQuotesDescription": "Aquí estará lo que ofreces a tus clientes.",
	"features.WorkList.addQuote": "Crear presupuesto",
	"features.WorkList.noJobsTitle": "Aún no hay trabajos",
	"features.WorkList.noJobsDescription": "Aquí estarán los trabajos acordados.",
	"features.WorkList.addJob": "Crear trabajo",
	"features.WorkList.noInvoicesTitle": "Aún no hay facturas",
	"features.WorkList.noInvoicesDescription":
		"Aquí estará lo que te deben tus clientes y lo que han pagado.",
	"features.WorkList.noPaymentsTitle": "Aún no hay pagos",
	"features.WorkList.noPaymentsDescription": "Aquí estará lo que te han pagado tus clientes.",
	"features.WorkList.collectPayment": "Cobrar",
	"features.WorkList.addInvoice": "Crear factura",
};
