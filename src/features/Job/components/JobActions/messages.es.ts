const header = "features.Job.components.JobHeader";
const sheet = `${header}.components.CloseJobBottomSheet`;
const deletion = `${header}.hooks.useJobDeleteWorker`;

const complete =
	"Completar {pastCount, plural, one {1 visita atrasada} other {{pastCount} visitas atrasadas}}";

export default {
	[`${sheet}.closeJobSheetTitle`]: "¿Cerrar el trabajo con visitas incompletas?",
	[`${sheet}.loadingA11yLabel`]: "cargando",
	[`${sheet}.completePastDestroyFutureVisits`]: `${complete} y quitar {futureCount, plural, one {1 visita próxima} other {{futureCount} visitas próximas}}`,
	[`${sheet}.destroyPastAndFutureVisits`]:
		"Quitar {total, plural, one {1 visita incompleta} other {las {total} visitas incompletas}}",
	[`${sheet}.onlyPastVisitsComplete`]: complete,
	[`${sheet}.onlyPastOrFutureDestroy`]:
		"Quitar {total, plural, one {1 visita incompleta} other {{total} visitas incompletas}}",
	[`${header}.hooks.useCloseJobWorker.completionsWait`]:
		"Una visita completada en este teléfono aún no se ha enviado. Cierra el trabajo cuando se haya enviado.",
	[`${deletion}.deleteJobPromptTitle`]: "¿Eliminar el trabajo?",
	[`${deletion}.deleteJobPromptDescription`]:
		"Al eliminar este trabajo, también eliminarás {totalVisits} {totalVisits, plural, =1 {visita} other {visitas}} y la información asociada",
	[`${deletion}.deleteJobNoVisitsPromptDescription`]: "Este trabajo se eliminará para siempre",
	[`${deletion}.jobDeletedToastLabel`]: "Trabajo eliminado",
	[`${header}.components.JobButtonGroup.jobConfirmationAlreadySentWarning`]:
		"La confirmación de reserva se envió el {sentAt}",
};
