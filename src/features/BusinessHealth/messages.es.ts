const id = "features.BusinessHealth.components";

export default {
	[`${id}.businessHealthHeading`]: "Salud del negocio",
	[`${id}.clientsHeading`]: "Clientes",
	[`${id}.newLeads`]: "Nuevos prospectos",
	[`${id}.newClients`]: "Nuevos clientes",
	[`${id}.past30Days`]: "Últimos 30 días",
	[`${id}.quotesHeading`]: "Presupuestos",
	[`${id}.quotesConversionRate`]: "Tasa de conversión",
	[`${id}.quotesSent`]: "Enviados",
	[`${id}.quotesConverted`]: "Convertidos",
	[`${id}.jobsHeading`]: "Trabajos",
	[`${id}.jobsValue`]: "Valor de los trabajos",
	[`${id}.visitsScheduled`]: "Visitas programadas",
	[`${id}.thisWeek`]: "Esta semana",
	[`${id}.invoicesHeading`]: "Facturas",
	[`${id}.invoicesAverageValue`]: "Valor promedio",
	[`${id}.invoicesTotalValue`]: "Valor total",
	[`${id}.invoicesIssuedPast30Days`]: "Emitidas en los últimos 30 días",
};
