/*
 * Supplies the English texts for the welcome screen: title, introduction, three list items and
 * button label.
 */
import type { MessageDescriptor } from "react-intl";

const view = "features.SetupWizard.views.POSWelcome" as const;

/**
 * The items complete the sentence begun by `descriptionItemsPreText`, so each starts with a bare
 * verb. The title's id begins with `posWelcomeOverlay`, not `posWelcomeView` like the others, and
 * the Spanish text relies on that.
 */
export const messages = {
	getStartedButtonLabel: {
		id: `${view}.posWelcomeViewGetStartedButtonLabel`,
		defaultMessage: "Get Started",
	},
	descriptionItemsPreText: {
		id: `${view}.posWelcomeViewDescriptionItemsPreText`,
		defaultMessage: "You will be able to:",
	},
	descriptionItem1: {
		id: `${view}.posWelcomeViewDescriptionItem1`,
		defaultMessage: "Collect card payments from clients with just your phone",
	},
	descriptionItem2: {
		id: `${view}.posWelcomeViewDescriptionItem2`,
		defaultMessage: "Create invoices easily and send them via email or text message",
	},
	descriptionItem3: {
		id: `${view}.posWelcomeViewDescriptionItem3`,
		defaultMessage: "Track your payments and build your client book",
	},
	title: {
		id: `${view}.posWelcomeOverlayTitle`,
		defaultMessage: "Welcome to getting paid on the spot",
	},
} satisfies Record<string, MessageDescriptor>;
