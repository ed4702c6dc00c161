const list = "features.Client.views.ClientView.components.WorkList";
const chips = "features.Client.views.ClientView.components.WorkListChipsFilter";

export default {
	[`${list}.listHeaderText`]: "Actividad reciente",
	[`${list}.requestPrimaryTextDefault`]: "Solicitud",
	[`${list}.quotePrimaryTextDefault`]: "Presupuesto #{number}",
	[`${list}.jobPrimaryTextDefault`]: "Trabajo #{number}",
	[`${list}.invoicePrimaryTextDefault`]: "Factura #{number}",
	[`${list}.multipleProperties`]: "{count} propiedades",
	[`${list}.noWork`]: "{clientTitle} no tiene actividad",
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
