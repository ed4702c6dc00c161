export default {
	"features.Schedule.views.MapView.NoAppointmentBubble.noAppointmentsMessage":
		"No tienes citas con ubicación",
	"features.Schedule.views.MapView.NoAppointmentBubble.goToListViewMessage":
		"Toca aquí para cambiar a la lista",
	"features.Schedule.views.MapView.AppointmentCarousel.scheduledItemCarouselLabel":
		"Citas del mapa",
	"features.Schedule.views.MapView.AppointmentCarousel.CarouselToggle.accessibilityToggleText":
		"mostrar u ocultar las citas",
};
