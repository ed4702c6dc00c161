export default {
	"modules.OfflineWrites.title":
		"{count, plural, one {Una entrada no se guardó} other {# entradas no se guardaron}}",
	"modules.OfflineWrites.whatAndWhen": "{what}, {when}",
	"modules.OfflineWrites.overlappingTimer":
		"Comprueba si en las horas de hoy hay entradas que empiezan después de esta hora.",
	"features.Visit.views.VisitView.components.VisitTimer.errorOverlappingTimerTitle":
		"No se puede iniciar el cronómetro",
	"features.Visit.views.VisitView.components.VisitTimer.errorStartingTitle":
		"Error al iniciar el cronómetro",
	"features.Visit.views.VisitView.components.VisitTimer.errorStoppingTitle":
		"Error al parar el cronómetro",
	"modules.OfflineWrites.unknownReason":
		"Brisko no la aceptó. Compruébala y vuelve a introducirla si falta.",
	"modules.OfflineWrites.Note": "Nota",
	"modules.OfflineWrites.ClockIn": "Fichar entrada",
	"modules.OfflineWrites.ClockOut": "Fichar salida",
	"modules.OfflineWrites.StartVisit": "Iniciar cronómetro",
	"modules.OfflineWrites.StopVisit": "Parar cronómetro",
	"modules.OfflineWrites.VisitComplete": "Completar visita",
	"modules.OfflineWrites.VisitUncomplete": "Reabrir visita",
};
