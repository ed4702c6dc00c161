const id = "features.Home.components.Schedule";

export default {
	[`${id}.anytimeLabel`]: "A cualquier hora",
	[`${id}.anytimePin`]: "Sin hora",
	[`${id}.itemTimeFallback`]: "Hora desconocida",
	[`${id}.activeStatusLabel`]: "Activa",
	[`${id}.lateStatusLabel`]: "Atrasada",
	[`${id}.completeStatusLabel`]: "Completada",
	[`${id}.activeTimerAccessibilityLabel`]: "Duración del cronómetro activo",
	[`${id}.trackedTimeAccessibilityLabel`]: "Tiempo registrado",
	[`${id}.permissionErrorMessage`]: "No tienes permiso para ver esto",
	[`${id}.noVisitsScheduledText`]: "No hay visitas programadas para hoy",
	[`${id}.couldNotLoad`]: "No se pudieron cargar los datos",
	[`${id}.tryAgain`]: "Reintentar",
	[`${id}.createJobText`]: "Programar un trabajo nuevo",
	[`${id}.appointmentListAccessibilityLabel`]: "Lista de citas",
	[`${id}.scheduleHeaderText`]: "A continuación",
	[`${id}.scheduleHeaderCTAText`]: "Ver todo",
	[`${id}.multipleLabel`]: "Varias",
	[`${id}.defaultAssessmentTitle`]: "Solicitud de {clientName}",
	[`${id}.defaultVisitTitle`]: "Visita a {clientName}",
	[`${id}.visitsRevenue`]:
		"{visits} {visits, plural, one {visita} other {visitas}} por un valor de {worth}",
	[`${id}.visitsToday`]: "{visits} {visits, plural, one {visita} other {visitas}} hoy",
	[`${id}.visitsComplete`]:
		"{number} {number, plural, one {visita completada} other {visitas completadas}}",
	[`${id}.allVisitsComplete`]: "Todas las visitas completadas",
	[`${id}.jobFormIncomplete`]: "Formulario incompleto",
	[`${id}.jobFormsIncomplete`]: "Formularios incompletos",
};
