export default {
	"modules.OfflineWrites.title":
		"{count, plural, one {Un registro no se guardó} other {# registros no se guardaron}}",
	"modules.OfflineWrites.whatAndWhen": "{what}, {when}",
	"modules.OfflineWrites.overlappingTimer":
		"Revisa si en las horas de hoy hay registros que empiezan después de esta hora.",
	"modules.OfflineWrites.hoursMissing": "{hours} no está en tus horas",
	"modules.OfflineWrites.addIfWorked":
		"Tus horas se cambiaron en otro lugar. Agrega este tiempo si trabajaste entonces.",
	"modules.OfflineWrites.officeCanAdd":
		"Tus horas se cambiaron en otro lugar. Si trabajaste entonces, pide a la oficina que agregue este tiempo.",
	"modules.OfflineWrites.add": "Agregar",
	"modules.OfflineWrites.hours": "Horas",
	"features.Visit.views.VisitView.components.VisitTimer.errorOverlappingTimerTitle":
		"No se puede iniciar el cronómetro",
	"features.Visit.views.VisitView.components.VisitTimer.errorStartingTitle":
		"Error al iniciar el cronómetro",
	"features.Visit.views.VisitView.components.VisitTimer.errorStoppingTitle":
		"Error al detener el cronómetro",
	"modules.OfflineWrites.unknownReason":
		"Brisko no lo aceptó. Revísalo y vuelve a escribirlo si falta.",
	"modules.OfflineWrites.recordGone":
		"Ya no tienes acceso al registro donde la escribiste, o se eliminó. Agrega una nota en otro lugar: allí podrás recuperar esta, con sus archivos.",
	"modules.OfflineWrites.fileMissing":
		"Uno de sus archivos no se pudo subir. Toca “Agregar nota” donde la escribiste: la nota está en el formulario y puedes guardarla otra vez.",
	"modules.OfflineWrites.sentFirst": "Esto aún no ha llegado a Brisko, y se envía antes:\n{list}",
	"modules.OfflineWrites.staysHere":
		"Esto aún no ha llegado a Brisko. Se queda guardado en este teléfono hasta que vuelvas a iniciar sesión aquí:\n{list}",
	"modules.OfflineWrites.clockRunsOn": "Hasta entonces tus horas siguen contando.",
	"modules.OfflineWrites.andMore": "y {count} más",
	"modules.OfflineWrites.sending": "Enviando lo que espera en este teléfono…",
	"modules.OfflineWrites.stay": "Cancelar",
	"modules.OfflineWrites.sendAgainTitle": "¿Guardarlo de nuevo?",
	"modules.OfflineWrites.removedSince":
		"La conexión se cortó mientras se guardaba, y Brisko no lo tiene. Puede que alguien lo haya quitado después.",
	"modules.OfflineWrites.reopenedSince":
		"La conexión se cortó mientras se guardaba, y la visita está abierta. Puede que alguien la haya reabierto después.",
	"modules.OfflineWrites.reopenTitle": "¿Reabrir esta visita?",
	"modules.OfflineWrites.billedSince": "Se facturó después de que la reabrieras sin conexión.",
	"modules.OfflineWrites.sendAgain": "Guardar de nuevo",
	"modules.OfflineWrites.leaveIt": "Dejarlo así",
	"modules.OfflineWrites.Note": "Nota",
	"modules.OfflineWrites.ClockIn": "Marcar entrada",
	"modules.OfflineWrites.ClockOut": "Marcar salida",
	"modules.OfflineWrites.StartVisit": "Iniciar cronómetro",
	"modules.OfflineWrites.StopVisit": "Detener cronómetro",
	"modules.OfflineWrites.VisitComplete": "Completar visita",
	"modules.OfflineWrites.VisitUncomplete": "Reabrir visita",
};
