export default {
	"features.Schedule.views.MapView.NoAppointmentBubble.noAppointmentsMessage":
		"No tienes citas con ubicación",
	"features.Schedule.views.MapView.NoAppointmentBubble.goToListViewMessage":
		"Toca aquí para cambiar a la lista",
	"features.Schedule.views.MapView.stillToCome": "El mapa está por llegar.",
};
