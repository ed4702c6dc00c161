export const messages = {
	bannerOverflowText: {
		id: "features.GlobalBanner.bannerOverflowText",
		defaultMessage:
			"{bannerCount, plural, one {# other item requires} other {# other items require}} action",
	},
	bannerOverflowAction: {
		id: "features.GlobalBanner.bannerOverflowAction",
		defaultMessage: "View →",
	},
	bannerBottomSheetTitle: {
		id: "features.GlobalBanner.bannerBottomSheetTitle",
		defaultMessage: "Action required",
	},
	notes: { id: "features.GlobalBanner.notes", defaultMessage: "notes" },
	timeTracking: { id: "features.GlobalBanner.timeTracking", defaultMessage: "time tracking" },
	jobForms: { id: "features.GlobalBanner.jobForms", defaultMessage: "job forms" },
	mainVerifyBannerMessage: {
		id: "features.GlobalBanner.mainVerifyBannerMessage",
		defaultMessage: "Verify your email address, so that you don't miss anything from your clients",
	},
	verifyEmailButtonLabel: {
		id: "features.GlobalBanner.verifyEmailButtonLabel",
		defaultMessage: "Send link",
	},
	resendEmailButtonLabel: {
		id: "features.GlobalBanner.resendEmailButtonLabel",
		defaultMessage: "Resend",
	},
	verificationEmailSent: {
		id: "features.GlobalBanner.verificationEmailSent",
		defaultMessage: "We sent you an email. Open the link in it to verify your address",
	},
	errorSendingVerificationEmail: {
		id: "features.GlobalBanner.errorSendingVerificationEmail",
		defaultMessage: "We couldn't send the verification email. Try again",
	},
	verifySummary: { id: "features.GlobalBanner.verifySummary", defaultMessage: "Verify email" },
	sentSummary: { id: "features.GlobalBanner.sentSummary", defaultMessage: "Email sent" },
	notSentSummary: { id: "features.GlobalBanner.notSentSummary", defaultMessage: "Email not sent" },
};

const offline = "features.GlobalBanner.components.OfflineCapabilitiesOverlay";

export const offlineMessages = {
	workingOfflineTitle: { id: `${offline}.workingOfflineTitle`, defaultMessage: "Working offline" },
	workingOfflineIntro: {
		id: `${offline}.workingOfflineIntro`,
		defaultMessage:
			"We get it, on-site connection can be shaky. Here's what you can keep doing until you're back online:",
	},
	notesTitle: { id: `${offline}.notesTitle`, defaultMessage: "Notes" },
	notesDescription: {
		id: `${offline}.notesDescription`,
		defaultMessage:
			"You can view existing notes and save new ones. Existing notes can't be edited, and images won't be visible.",
	},
	jobFormsTitle: { id: `${offline}.jobFormsTitle`, defaultMessage: "Job forms" },
	jobFormsDescription: {
		id: `${offline}.jobFormsDescription`,
		defaultMessage:
			"You can fill out and edit new and existing job forms. New images can be added, but existing ones won’t be visible.",
	},
	timeTrackingTitle: { id: `${offline}.timeTrackingTitle`, defaultMessage: "Time tracking" },
	timeTrackingDescription: {
		id: `${offline}.timeTrackingDescription`,
		defaultMessage:
			"You can clock in and out for the day, and start and stop your visits as usual. Editing a timesheet requires an internet connection.",
	},
	continueButton: { id: `${offline}.continueButton`, defaultMessage: "Continue" },
};
