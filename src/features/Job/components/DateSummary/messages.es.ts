export default {
	"features.Job.components.DateSummary.dateSummaryA11yLabel": "Resumen de fechas",
	"features.Job.components.DateSummary.firstDate": "Primera",
	"features.Job.components.DateSummary.lastDate": "Última",
	"features.Job.components.DateSummary.total": "Total",
	"features.Job.components.VisitSummary.visitSummary": "Resumen de visitas",
};
