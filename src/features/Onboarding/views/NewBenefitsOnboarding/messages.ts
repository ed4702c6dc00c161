/**
 * English texts of the benefit slides: a title and details for each, and two button labels.
 * `slides.tsx` passes the descriptors along unformatted, and they become text only when a slide
 * renders.
 */
const id = "features.Onboarding.views.NewBenefitsOnboarding" as const;

/**
 * Each `id` has to match a key in `messages.es.ts` for its Spanish text to be found. No text here
 * has a placeholder, and the slides format them without values. `continue` is the label of each
 * slide that names no other.
 */
export const messages = {
	coreValuesTitle: {
		id: `${id}.coreValuesTitle`,
		defaultMessage: "Easy. Efficient. All in one place.",
	},
	coreValuesDetails: {
		id: `${id}.coreValuesDetails`,
		defaultMessage: "Intake and manage clients, quote, schedule, track details, and get paid.",
	},
	quotingTitle: { id: `${id}.quotingTitle`, defaultMessage: "Winning quotes that stand out" },
	quotingDetails: {
		id: `${id}.quotingDetails`,
		defaultMessage: "Quickly build and send customized quotes with optional add-ons and packages.",
	},
	autoCommsQuotingTitle: {
		id: `${id}.autoCommsQuotingTitle`,
		defaultMessage: "Save time with automations",
	},
	autoCommsQuotingDetails: {
		id: `${id}.autoCommsQuotingDetails`,
		defaultMessage:
			"Automate client communication with visit reminders and quote and invoice follow-ups.",
	},
	jobDetailsSlideTitle: {
		id: `${id}.jobDetailsSlideTitle`,
		defaultMessage: "Get the job done right",
	},
	jobDetailsSlideDetails: {
		id: `${id}.jobDetailsSlideDetails`,
		defaultMessage: "Access to everything you need to provide the great service you’re known for.",
	},
	notificationsTitle: {
		id: `${id}.notificationsTitle`,
		defaultMessage: "Never miss out on a new job",
	},
	notificationsDetails: {
		id: `${id}.notificationsDetails`,
		defaultMessage: "Get notified of client requests, quotes statuses, and client messages.",
	},
	showMeHow: { id: `${id}.showMeHow`, defaultMessage: "Show Me How" },
	continue: { id: `${id}.continue`, defaultMessage: "Continue" },
};
