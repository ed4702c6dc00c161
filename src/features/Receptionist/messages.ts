import type { MessageDescriptor } from "react-intl";

const id = "features.Receptionist.receptionist.";

export const sharedMessages = {
	statusForReview: { id: `${id}status.forReview`, defaultMessage: "For review" },
	statusNeedsAction: { id: `${id}status.needsAction`, defaultMessage: "Needs action" },
	statusNoAction: { id: `${id}status.noAction`, defaultMessage: "No action" },
	statusResolved: { id: `${id}status.resolved`, defaultMessage: "Resolved" },
	modalityCall: { id: `${id}modality.call`, defaultMessage: "Call" },
	modalitySms: { id: `${id}modality.sms`, defaultMessage: "Text" },
	modalityWebsiteChat: { id: `${id}modality.websiteChat`, defaultMessage: "Website chat" },
	unknownClient: { id: `${id}client.unknown`, defaultMessage: "Unknown client" },
	websiteVisitor: { id: `${id}client.websiteVisitor`, defaultMessage: "Website visitor" },
	receptionist: { id: `${id}speaker.receptionist`, defaultMessage: "Receptionist" },
	client: { id: `${id}speaker.client`, defaultMessage: "Client" },
} satisfies Record<string, MessageDescriptor>;

export const tagMessages = {
	tagAppointmentCancelled: {
		id: `${id}tag.appointmentCancelled`,
		defaultMessage: "Appointment cancelled",
	},
	tagAppointmentNote: { id: `${id}tag.appointmentNote`, defaultMessage: "Appointment note" },
	tagAppointmentRescheduled: {
		id: `${id}tag.appointmentRescheduled`,
		defaultMessage: "Appointment rescheduled",
	},
	tagAssessmentScheduled: {
		id: `${id}tag.assessmentScheduled`,
		defaultMessage: "Assessment scheduled",
	},
	tagCallEscalated: { id: `${id}tag.callEscalated`, defaultMessage: "Call escalated" },
	tagGeneralInquiry: { id: `${id}tag.generalInquiry`, defaultMessage: "General inquiry" },
	tagJobScheduled: { id: `${id}tag.jobScheduled`, defaultMessage: "Job scheduled" },
	tagNeedsAction: { id: `${id}tag.needsAction`, defaultMessage: "Needs action" },
	tagNoConversation: { id: `${id}tag.noConversation`, defaultMessage: "No conversation" },
	tagReengaged: { id: `${id}tag.reengaged`, defaultMessage: "Reengaged" },
	tagRequestCreated: { id: `${id}tag.requestCreated`, defaultMessage: "Request created" },
	tagSpam: { id: `${id}tag.spam`, defaultMessage: "Spam" },
	tagTest: { id: `${id}tag.test`, defaultMessage: "Test" },
	tagTookAMessage: { id: `${id}tag.tookAMessage`, defaultMessage: "Took a message" },
} satisfies Record<string, MessageDescriptor>;
