const id = "features.Schedule.views.MapView";

export const messages = {
	noAppointmentsMessage: {
		id: `${id}.NoAppointmentBubble.noAppointmentsMessage`,
		defaultMessage: "You have no location-based appointments",
	},
	goToListViewMessage: {
		id: `${id}.NoAppointmentBubble.goToListViewMessage`,
		defaultMessage: "Tap here to switch to list view",
	},
	scheduledItemCarouselLabel: {
		id: `${id}.AppointmentCarousel.scheduledItemCarouselLabel`,
		defaultMessage: "Scheduled Item Carousel",
	},
	accessibilityToggleText: {
		id: `${id}.AppointmentCarousel.CarouselToggle.accessibilityToggleText`,
		defaultMessage: "show or hide carousel toggle",
	},
};
