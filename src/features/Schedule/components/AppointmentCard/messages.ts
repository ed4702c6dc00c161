import type { MessageDescriptor } from "react-intl";

const id = "features.Schedule.components.AppointmentCard";

export const messages = {
	cardOnPressHint: {
		id: `${id}.cardOnPressHint`,
		defaultMessage: "Activate to go to full appointment details",
	},
	completed: { id: `${id}.completed`, defaultMessage: "Completed" },
	directions: { id: `${id}.directions`, defaultMessage: "Directions" },
};

/** The address follows directly. */
export const coLocatedDescription: MessageDescriptor = {
	id: `${id}.coLocatedDescription`,
	defaultMessage: "{currentIndex} of {totalCount}, ",
};
