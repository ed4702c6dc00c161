const id = "features.Job.views.JobCreate.components" as const;
const overlay = `${id}.ArrivalWindowContentOverlay.components` as const;
const standard = `${overlay}.ArrivalWindowStandardOverlay` as const;
const onboarding = `${overlay}.ArrivalWindowOnboardingOverlay` as const;

export const messages = {
	title: { id: `${id}.ArrivalWindowPreview.title`, defaultMessage: "Arrival window" },
	arrivalWindowTitle: {
		id: `${standard}.arrivalWindowTitle`,
		defaultMessage: "Arrival window",
	},
	setArrivalWindowButtonLabel: {
		id: `${standard}.saveButtonLabel`,
		defaultMessage: "Set Arrival Window",
	},
};

export const onboardingMessages = {
	arrivalWindowTitle: {
		id: `${onboarding}.arrivalWindowTitle`,
		defaultMessage: "When will you arrive?",
	},
	arrivalWindowStyleTitle: {
		id: `${onboarding}.arrivalWindowStyleTitle`,
		defaultMessage: "The window lies",
	},
	flushArrivalWindowLabel: {
		id: `${onboarding}.flushArrivalWindowLabel`,
		defaultMessage: "After the start of the visit",
	},
	centeredArrivalWindowLabel: {
		id: `${onboarding}.centeredArrivalWindowLabel`,
		defaultMessage: "Around the start of the visit",
	},
	arrivalWindowCheckboxLabel: {
		id: `${onboarding}.arrivalWindowCheckboxLabel`,
		defaultMessage: "Use it for all jobs, also those you have",
	},
	nextLabel: { id: `${onboarding}.nextLabel`, defaultMessage: "Next" },
	cancelLabel: { id: `${onboarding}.cancelLabel`, defaultMessage: "Cancel" },
	messagingTitle: { id: `${onboarding}.messagingTitle`, defaultMessage: "Your clients will know" },
	visitReminderTitle: {
		id: `${onboarding}.visitReminderTitle`,
		defaultMessage: "From now on they get a reminder with the arrival window:",
	},
	emailHeader: { id: `${onboarding}.emailHeader`, defaultMessage: "Email" },
	smsHeader: { id: `${onboarding}.smsHeader`, defaultMessage: "Text message" },
	saveLabel: { id: `${onboarding}.saveLabel`, defaultMessage: "Save" },
	backLabel: { id: `${onboarding}.backLabel`, defaultMessage: "Back" },
	notSaved: {
		id: `${onboarding}.notSaved`,
		defaultMessage: "Your arrival window settings weren't saved, and clients get no reminders yet",
	},
};
