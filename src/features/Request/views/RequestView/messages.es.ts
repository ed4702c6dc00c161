export default {
	"features.Request.views.RequestView.components.RequestActions.scheduleAssessment":
		"Programar evaluación",
	"features.Request.views.RequestView.components.RequestActions.convertToQuote":
		"Convertir en presupuesto",
	"features.Request.views.RequestView.components.RequestActions.convertToJob":
		"Convertir en trabajo",
	"features.Request.views.RequestView.components.RequestActions.completeAssessment":
		"Completar evaluación",
	"features.Request.views.RequestView.components.RequestActions.uncompleteAssignment": "Completada",
	"features.Request.views.RequestView.components.RequestActions.sendBookingConfirmation":
		"Enviar confirmación",
	"features.Request.views.RequestView.components.RequestActions.resendBookingConfirmation":
		"Reenviar confirmación",
	"features.Request.views.RequestView.components.RequestActions.archive": "Archivar",
	"features.Request.views.RequestView.components.RequestActions.unarchive": "Desarchivar",
	"features.Request.views.RequestView.components.RequestActions.delete": "Eliminar",
	"features.Request.views.RequestView.components.RequestActions.archiveRequestAlertTitle":
		"¿Archivar solicitud?",
	"features.Request.views.RequestView.components.RequestActions.archiveRequestAlertDescription":
		"La evaluación del {date} sigue en la agenda. Elimínala antes si nadie debe ir.",
	"features.Request.views.RequestView.components.RequestActions.deleteRequestAlertTitle":
		"¿Eliminar solicitud?",
	"features.Request.views.RequestView.components.RequestActions.deleteRequestAlertDescription":
		"Esta solicitud se eliminará para siempre.",
	"features.Request.views.RequestView.components.RequestActions.deleteRequestWithAssessmentAlertDescription":
		"Al eliminar esta solicitud también eliminas la evaluación y su información.",
	"features.Request.views.RequestView.components.RequestActions.requestDeletedToast":
		"Solicitud eliminada",
	"features.Request.views.RequestView.components.RequestHeader.requestHeaderTitle":
		"Solicitud de {name}",
	"features.Request.views.RequestView.components.RequestHeader.created": "Creada",
	"features.Request.views.RequestView.components.RequestHeader.assessmentSchedule":
		"Horario de la evaluación",
	"features.Request.views.RequestView.components.RequestHeader.unscheduled":
		"Esta evaluación no está programada",
	"features.Request.views.RequestView.components.RequestTab.requestOverviewSectionTitle": "Resumen",
	"features.Request.views.RequestView.components.RequestTab.requestFormSectionTitle":
		"Formulario de solicitud",
	"features.Request.views.RequestView.components.RequestTab.productServiceSectionTitle":
		"Producto / Servicio",
	"features.Request.views.RequestView.components.RequestTab.addToRequest": "Agregar a la solicitud",
	"features.Request.views.RequestView.components.RequestTab.requestTitleActionItemDefaultTitle":
		"Título de la solicitud",
	"features.Request.views.RequestView.requestTabTitle": "Solicitud",
	"features.Request.views.RequestView.notesTabTitle": "Notas",
	"features.Request.views.RequestView.noNotes": "Esta solicitud no tiene notas",
	"features.Request.views.RequestView.loading": "cargando",
};
