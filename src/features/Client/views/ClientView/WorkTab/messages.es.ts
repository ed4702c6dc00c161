const list = "features.Client.views.ClientView.components.WorkList";
const chips = "features.Client.views.ClientView.components.WorkListChipsFilter";

export default {
	[`${list}.listHeaderText`]: "Actividad reciente",
	[`${list}.requestPrimaryTextDefault`]: "Solicitud",
	[`${list}.quotePrimaryTextDefault`]: "Presupuesto n.º {number}",
	[`${list}.jobPrimaryTextDefault`]: "Trabajo n.º {number}",
	[`${list}.invoicePrimaryTextDefault`]: "Factura n.º {number}",
	[`${list}.multipleProperties`]: "{count} propiedades",
	[`${list}.noWork`]: "{clientTitle} no tiene trabajos",
	[`${list}.noRequests`]: "{clientTitle} no tiene solicitudes",
	[`${list}.noQuotes`]: "{clientTitle} no tiene presupuestos",
	[`${list}.noJobs`]: "{clientTitle} no tiene trabajos",
	[`${list}.noInvoices`]: "{clientTitle} no tiene facturas",
	[`${chips}.all`]: "Todo",
	[`${chips}.request`]: "Solicitudes",
	[`${chips}.quote`]: "Presupuestos",
	[`${chips}.job`]: "Trabajos",
	[`${chips}.invoice`]: "Facturas",
};
