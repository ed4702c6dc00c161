export default {
	"features.Schedule.views.ScheduleFilterView.scheduleViewOptions": "Opciones de vista",
	"features.Schedule.views.ScheduleFilterView.viewCard": "Vista",
	"features.Schedule.views.ScheduleFilterView.formApply": "Aplicar",
	"features.Schedule.views.ScheduleFilterView.unscheduledToggle":
		"Mostrar en el mapa las citas sin programar",
	"features.Schedule.views.ScheduleFilterView.showHideWeekend":
		"Mostrar los fines de semana en la vista semanal",
	"features.Schedule.views.ScheduleFilterView.teamMembersHeader": "Miembros del equipo",
};
