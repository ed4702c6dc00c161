const card = "modules.TodaysAppointments.components.AppointmentCard";
const row = "modules.TodaysAppointments.components.EmployeeSchedule";

export default {
	"modules.TodaysAppointments.todaysAppointments": "Citas de hoy",
	"modules.TodaysAppointments.updateError":
		"No se pudo actualizar el contenido. Desliza hacia abajo para volver a intentarlo.",
	"modules.TodaysAppointments.noAppointments": "No hay citas para hoy",
	[`${row}.employeeAppointmentListAccessibilityLabel`]: "Citas del empleado",
	[`${row}.unassigned`]: "Sin asignar",
	"modules.TodaysAppointments.components.QuickNavigation.completed": "Completadas",
	"modules.TodaysAppointments.components.QuickNavigation.active": "Activas",
	"modules.TodaysAppointments.components.QuickNavigation.toGo": "Pendientes",
	[`${card}.timerRunning`]: "Cronómetro en marcha",
	[`${card}.timerNotRunning`]: "Cronómetro detenido",
	[`${card}.statusComplete`]: "Completada",
	[`${card}.statusActiveLate`]: "Atrasada",
	[`${card}.statusPendingLate`]: "Atrasada",
	[`${card}.statusActive`]: "Activa",
	[`${card}.statusPending`]: "Pendiente",
	[`${card}.lateAppointment`]: "Pasó la hora prevista",
	[`${card}.allDay`]: "A cualquier hora",
	[`${card}.emptyComplete`]: "Aún no hay citas completadas",
	[`${card}.dayNotStarted`]: "Las citas de hoy aún no han empezado",
	[`${card}.emptyActive`]: "No hay citas activas",
	[`${card}.dayIsCompleted`]: "Todas las citas completadas 🎉",
	[`${card}.emptyPending`]: "No hay más citas",
};
