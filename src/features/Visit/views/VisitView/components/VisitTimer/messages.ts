import type { MessageDescriptor } from "react-intl";

const button = "features.Visit.views.VisitView.components.VisitTimer.components.VisitTimerButton";

export const messages = {
	startTimerLabel: { id: `${button}.startTimerLabel`, defaultMessage: "Start Timer" },
	startVisitLabel: { id: `${button}.startVisitLabel`, defaultMessage: "Start Visit" },
	stopTimerLabel: { id: `${button}.stopTimerLabel`, defaultMessage: "Stop Timer" },
	pauseTimeLabel: { id: `${button}.pauseTimeLabel`, defaultMessage: "Pause Time" },
	startTimeLabel: { id: `${button}.startTimeLabel`, defaultMessage: "Start Time" },
} satisfies Record<string, MessageDescriptor>;
