import type { MessageDescriptor } from "react-intl";

export const messages = {
	headingText: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.headingText",
		defaultMessage: "What matters most right now?",
	},
	subheadingText: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.subheadingText",
		defaultMessage: "We’ll set up Brisko around it.",
	},
	validationError: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.validationError",
		defaultMessage: "Choose what matters most",
	},
	goalGetMoreCustomers: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalGetMoreCustomers",
		defaultMessage: "Win more work",
	},
	goalGetMoreCustomersInfo: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalGetMoreCustomersInfo",
		defaultMessage: "Send a clear quote before you leave the yard, and see who has approved it.",
	},
	goalRunEfficiently: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalRunEfficiently",
		defaultMessage: "Increase efficiency",
	},
	goalRunEfficientlyInfo: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalRunEfficientlyInfo",
		defaultMessage: "Give the whole crew one schedule, with every address and note in it.",
	},
	goalGetPaidEffortlessly: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalGetPaidEffortlessly",
		defaultMessage: "Getting paid effortlessly",
	},
	goalGetPaidEffortlesslyInfo: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalGetPaidEffortlesslyInfo",
		defaultMessage: "Invoice from the truck, and let clients pay by card right away.",
	},
	goalQuoteFasterWinMore: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalQuoteFasterWinMore",
		defaultMessage: "Quote faster and win more",
	},
	goalQuoteFasterWinMoreInfo: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalQuoteFasterWinMoreInfo",
		defaultMessage: "Send your first quote before you leave the yard.",
	},
	goalInvoiceFasterGetPaid: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalInvoiceFasterGetPaid",
		defaultMessage: "Invoice faster and get paid",
	},
	goalInvoiceFasterGetPaidInfo: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalInvoiceFasterGetPaidInfo",
		defaultMessage: "Bill the work as soon as it is done, and see what is still open.",
	},
	goalCaptureJobsEasily: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalCaptureJobsEasily",
		defaultMessage: "Capture jobs easily",
	},
	goalCaptureJobsEasilyInfo: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalCaptureJobsEasilyInfo",
		defaultMessage: "Write down what to do, where and when, and share it with your crew.",
	},
	goalAddClientsQuickly: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalAddClientsQuickly",
		defaultMessage: "Add clients quickly",
	},
	goalAddClientsQuicklyInfo: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalAddClientsQuicklyInfo",
		defaultMessage: "Keep names, numbers and addresses at hand wherever you work.",
	},
	goalQuotingAndInvoicing: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalQuotingAndInvoicing",
		defaultMessage: "Quoting and invoicing",
	},
	goalQuotingAndInvoicingInfo: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalQuotingAndInvoicingInfo",
		defaultMessage: "Send quotes and invoices from the job site, and get paid sooner.",
	},
	goalJobAndTeamManagement: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalJobAndTeamManagement",
		defaultMessage: "Job and team management",
	},
	goalJobAndTeamManagementInfo: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalJobAndTeamManagementInfo",
		defaultMessage: "See who is where, and what is left to do today.",
	},
	goalConnectingOfficeAndField: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalConnectingOfficeAndField",
		defaultMessage: "Connecting office and field",
	},
	goalConnectingOfficeAndFieldInfo: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalConnectingOfficeAndFieldInfo",
		defaultMessage: "Notes, photos and changes reach everybody at once.",
	},
	goalStartNewBusiness: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalStartNewBusiness",
		defaultMessage: "Start a new business",
	},
	goalStartNewBusinessInfo: {
		id: "features.SetupWizard.views.TopPriority.SetupWizard.TopPriority.goalStartNewBusinessInfo",
		defaultMessage: "Look professional from the first client on.",
	},
} satisfies Record<string, MessageDescriptor>;
