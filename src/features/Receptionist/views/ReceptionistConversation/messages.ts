import type { MessageDescriptor } from "react-intl";

const id = "features.Receptionist.views.ReceptionistConversation.receptionist.";

export const messages = {
	statusUpdateSuccess: {
		id: `${id}conversation.statusUpdateSuccess`,
		defaultMessage: "Status updated successfully",
	},
	statusUpdateError: {
		id: `${id}conversation.statusUpdateError`,
		defaultMessage: "Failed to update status",
	},
	markAsResolved: { id: `${id}action.markAsResolved`, defaultMessage: "Mark as resolved" },
	markAsUnresolved: { id: `${id}action.markAsUnresolved`, defaultMessage: "Mark as unresolved" },
	updateStatusMenu: { id: `${id}action.updateStatusMenu`, defaultMessage: "update status menu" },
	goToContact: { id: `${id}action.goToContact`, defaultMessage: "go to contact page" },
	tabSummary: { id: `${id}conversation.tab.summary`, defaultMessage: "Summary" },
	tabTranscript: { id: `${id}conversation.tab.transcript`, defaultMessage: "Transcript" },
	noSummaryAvailable: {
		id: `${id}conversation.noSummary`,
		defaultMessage: "No summary available",
	},
	noTranscriptAvailable: {
		id: `${id}conversation.noTranscript`,
		defaultMessage: "No transcript available",
	},
	viewTask: { id: `${id}conversation.viewTask`, defaultMessage: "View Task" },
	viewRequest: { id: `${id}conversation.viewRequest`, defaultMessage: "View Request" },
	viewBooking: { id: `${id}conversation.viewBooking`, defaultMessage: "View Booking" },
	play: { id: `${id}recording.play`, defaultMessage: "Play recording" },
	pause: { id: `${id}recording.pause`, defaultMessage: "Pause recording" },
	position: { id: `${id}recording.position`, defaultMessage: "Position in the recording" },
	recordingError: {
		id: `${id}recording.error`,
		defaultMessage: "The recording can't be played. Check your connection and try again.",
	},
} satisfies Record<string, MessageDescriptor>;
