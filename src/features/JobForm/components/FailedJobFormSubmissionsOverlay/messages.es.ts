const id = "features.JobForm.components.FailedJobFormSubmissionsOverlay";

export default {
	[`${id}.title`]: "Reintentar lo guardado sin conexión",
	[`${id}.description`]: "Toca Reintentar para sincronizar estos formularios",
	[`${id}.retry`]: "Reintentar",
	[`${id}.job`]: "{visitTitle} - Trabajo #{number}",
	[`${id}.formsSyncedSuccessfully`]: "{count}/{total} formularios sincronizados",
	[`${id}.formsSyncedFailed`]:
		"{number, plural, one {No se pudo enviar # formulario. Revísalo para corregir el problema.} other {No se pudieron enviar # formularios. Revísalos para corregir el problema.}}",
	[`${id}.allFormsSyncedSuccessfully`]: "Se sincronizaron todos los formularios",
	[`${id}.done`]: "Listo",
	[`${id}.discard`]: "Descartar",
	[`${id}.discardTitle`]: "¿Descartar este formulario?",
	[`${id}.discardDetail`]: "Se perderán las respuestas y fotos que solo tiene este teléfono",
	[`${id}.cancel`]: "Cancelar",
	[`${id}.displacedTitle`]: "“{form}” tiene ahora otras preguntas",
	[`${id}.displacedDetail`]:
		"Algunas de tus respuestas ya no tienen lugar en él. Te esperan como nota en “Agregar nota” del trabajo.",
	[`${id}.goneTitle`]: "Se eliminó la visita de “{form}”",
	[`${id}.goneDetail`]: "Tus respuestas te esperan como nota en “Agregar nota” del trabajo.",
	"features.JobForm.views.JobFormEdit.jobFormSynced":
		"Tus notas y formularios de trabajo ya están sincronizados",
};
