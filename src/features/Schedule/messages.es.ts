export default {
	"features.Schedule.emptyScheduleTitle": "No hay citas programadas",
	"features.Schedule.permissionErrorMessage": "No tienes permiso para acceder a esta vista",
	"features.Schedule.views.ScheduleFilterView.dayView": "Día",
	"features.Schedule.views.ScheduleFilterView.listView": "Lista",
	"features.Schedule.views.ScheduleFilterView.threeDay": "3 días",
	"features.Schedule.views.ScheduleFilterView.weekView": "Semana",
	"features.Schedule.views.ScheduleFilterView.mapView": "Mapa",
};
