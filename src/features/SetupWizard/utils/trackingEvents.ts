import {
	CHANGED_APP_STATE,
	COMPLETED_SETUP_WIZARD,
	CTA_CLICKED,
	type EventRecording,
	INTERACTED_WITH_SETUP_WIZARD,
	VIEWED_SETUP_WIZARD,
} from "@/utils/analytics";

const source = "Sign Up";

export const interactions = {
	selectedRevenue: "selected revenue",
	selectedTopPriority: "selected top priority",
	selectedIndustry: "selected industry",
	selectedBusinessSize: "selected business size",
	selectedBusinessAge: "selected business age",
	industryCTAClicked: "Industry Dropdown",
} as const;

const createEvent = (name: string, customAttributes: EventRecording["customAttributes"]) => ({
	name,
	customAttributes,
	sendToAmplitude: true,
});

/** The wizard's analytics events, for `recordEvent`. */
export const trackingEvents = {
	viewedSetupWizard: (step: string) => createEvent(VIEWED_SETUP_WIZARD, { source, step }),
	backgroundedAppOnFirstSession: (value: string) =>
		createEvent(CHANGED_APP_STATE, { value, source: "Sign Up with Profile" }),
	interactedWithSetupWizard: (interaction: string, value: string | undefined) =>
		createEvent(INTERACTED_WITH_SETUP_WIZARD, { source, interaction, value }),
	ctaClicked: (name: string) => createEvent(CTA_CLICKED, { source, name }),
	completedSetupWizard: (
		industry: string | undefined,
		heard_about_us: string | undefined,
		business_revenue: string | undefined,
	) => ({
		...createEvent(COMPLETED_SETUP_WIZARD, {
			source,
			interaction: "Completed Setup Wizard",
			industry,
			heard_about_us,
			business_revenue,
		}),
		sendToAmplitude: false,
	}),
};
