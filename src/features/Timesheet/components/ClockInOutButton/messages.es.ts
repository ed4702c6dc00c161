export default {
	"features.Timesheet.components.ClockInOutButton.clockedOutButton": "Fichar salida",
	"features.Timesheet.components.ClockInOutButton.clockedInButton": "Fichar entrada",
	"features.Timesheet.components.ClockInOutButton.runningTimerDialogueHeader": "¿Continuar?",
	"features.Timesheet.components.ClockInOutButton.runningTimerDialogueClockOut":
		"Al fichar la salida se detendrá el cronómetro de la visita",
	"features.Timesheet.components.ClockInOutButton.runningTimerDialogueCancelButton": "Cancelar",
	"features.Timesheet.components.ClockInOutButton.runningTimerDialogueClockOutButton":
		"Fichar salida",
};
