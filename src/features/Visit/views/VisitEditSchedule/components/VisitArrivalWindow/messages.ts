import type { MessageDescriptor } from "react-intl";

const id = "features.Visit.views.VisitEditSchedule.components.VisitArrivalWindow" as const;

export const messages = {
	title: { id: `${id}.title`, defaultMessage: "Arrival window" },
	arrivalWindowText: {
		id: `${id}.arrivalWindowText`,
		defaultMessage: "Arriving between {arrivalWindow}",
	},
	cannotChangeArrivalWindowToastMessage: {
		id: `${id}.cannotChangeArrivalWindowToastMessage`,
		defaultMessage: "Arrival windows can be edited in Brisko Online in a browser",
	},
} satisfies Record<string, MessageDescriptor>;
