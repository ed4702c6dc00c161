import type { MessageDescriptor } from "react-intl";

export const actionMessages = {
	scheduleAssessment: {
		id: "features.Request.views.RequestView.components.RequestActions.scheduleAssessment",
		defaultMessage: "Schedule Assessment",
	},
	convertToQuote: {
		id: "features.Request.views.RequestView.components.RequestActions.convertToQuote",
		defaultMessage: "Convert to Quote",
	},
	convertToJob: {
		id: "features.Request.views.RequestView.components.RequestActions.convertToJob",
		defaultMessage: "Convert to Job",
	},
	completeAssessment: {
		id: "features.Request.views.RequestView.components.RequestActions.completeAssessment",
		defaultMessage: "Complete Assessment",
	},
	uncompleteAssessment: {
		id: "features.Request.views.RequestView.components.RequestActions.uncompleteAssignment",
		defaultMessage: "Completed",
	},
	sendBookingConfirmation: {
		id: "features.Request.views.RequestView.components.RequestActions.sendBookingConfirmation",
		defaultMessage: "Send Booking Confirmation",
	},
	resendBookingConfirmation: {
		id: "features.Request.views.RequestView.components.RequestActions.resendBookingConfirmation",
		defaultMessage: "Resend booking confirmation",
	},
	archive: {
		id: "features.Request.views.RequestView.components.RequestActions.archive",
		defaultMessage: "Archive",
	},
	unarchive: {
		id: "features.Request.views.RequestView.components.RequestActions.unarchive",
		defaultMessage: "Unarchive",
	},
	delete: {
		id: "features.Request.views.RequestView.components.RequestActions.delete",
		defaultMessage: "Delete",
	},
	archiveRequestAlertTitle: {
		id: "features.Request.views.RequestView.components.RequestActions.archiveRequestAlertTitle",
		defaultMessage: "Archive Request?",
	},
	archiveRequestAlertDescription: {
		id: "features.Request.views.RequestView.components.RequestActions.archiveRequestAlertDescription",
		defaultMessage:
			"The assessment on {date} stays on the schedule. Delete it first if nobody is to go.",
	},
	deleteRequestAlertTitle: {
		id: "features.Request.views.RequestView.components.RequestActions.deleteRequestAlertTitle",
		defaultMessage: "Delete Request?",
	},
	deleteRequestAlertDescription: {
		id: "features.Request.views.RequestView.components.RequestActions.deleteRequestAlertDescription",
		defaultMessage: "This request will be permanently deleted.",
	},
	deleteRequestWithAssessmentAlertDescription: {
		id: "features.Request.views.RequestView.components.RequestActions.deleteRequestWithAssessmentAlertDescription",
		defaultMessage:
			"By deleting this request, you will also delete the assessment and associated information.",
	},
	requestDeletedToast: {
		id: "features.Request.views.RequestView.components.RequestActions.requestDeletedToast",
		defaultMessage: "Request deleted",
	},
} satisfies Record<string, MessageDescriptor>;

export const headerMessages = {
	title: {
		id: "features.Request.views.RequestView.components.RequestHeader.requestHeaderTitle",
		defaultMessage: "Request for {name}",
	},
	created: {
		id: "features.Request.views.RequestView.components.RequestHeader.created",
		defaultMessage: "Created",
	},
	schedule: {
		id: "features.Request.views.RequestView.components.RequestHeader.assessmentSchedule",
		defaultMessage: "Assessment schedule",
	},
	unscheduled: {
		id: "features.Request.views.RequestView.components.RequestHeader.unscheduled",
		defaultMessage: "This assessment hasn't been scheduled",
	},
} satisfies Record<string, MessageDescriptor>;

export const tabMessages = {
	requestOverviewSectionTitle: {
		id: "features.Request.views.RequestView.components.RequestTab.requestOverviewSectionTitle",
		defaultMessage: "Overview",
	},
	requestFormSectionTitle: {
		id: "features.Request.views.RequestView.components.RequestTab.requestFormSectionTitle",
		defaultMessage: "Request form",
	},
	productServiceSectionTitle: {
		id: "features.Request.views.RequestView.components.RequestTab.productServiceSectionTitle",
		defaultMessage: "Product / Service",
	},
	addToRequest: {
		id: "features.Request.views.RequestView.components.RequestTab.addToRequest",
		defaultMessage: "Add to Request",
	},
	requestTitleActionItemDefaultTitle: {
		id: "features.Request.views.RequestView.components.RequestTab.requestTitleActionItemDefaultTitle",
		defaultMessage: "Request title",
	},
} satisfies Record<string, MessageDescriptor>;

export const viewMessages = {
	requestTabTitle: {
		id: "features.Request.views.RequestView.requestTabTitle",
		defaultMessage: "Request",
	},
	notesTabTitle: {
		id: "features.Request.views.RequestView.notesTabTitle",
		defaultMessage: "Notes",
	},
	noNotes: {
		id: "features.Request.views.RequestView.noNotes",
		defaultMessage: "This request has no notes",
	},
	loading: { id: "features.Request.views.RequestView.loading", defaultMessage: "loading" },
} satisfies Record<string, MessageDescriptor>;
