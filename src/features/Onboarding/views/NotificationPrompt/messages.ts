/*
 * Pairs each text of the prompt with an id for looking up translations and an English default,
 * which react-intl falls back to when a locale has no entry.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * `satisfies` checks the shape of each entry but keeps the exact keys, so a misspelt `messages.`
 * name fails to compile. An id changed here must change in the Spanish table too.
 */
export const messages = {
	notificationPromptHeaderTitle: {
		id: "features.Onboarding.views.NotificationPrompt.notificationPromptHeaderTitle",
		defaultMessage: "Keep a pulse on your business",
	},
	notificationPromptDescription: {
		id: "features.Onboarding.views.NotificationPrompt.notificationPromptDescription",
		defaultMessage:
			"Get notified about your jobs, clients,\nschedule, and team so you’re always in the\nloop, no matter where you are.",
	},
	enableNotificationsButton: {
		id: "features.Onboarding.views.NotificationPrompt.enableNotificationsButton",
		defaultMessage: "\u00a0Enable Notifications\u00a0",
	},
	disableNotificationsButton: {
		id: "features.Onboarding.views.NotificationPrompt.disableNotificationsButton",
		defaultMessage: "Not Right Now",
	},
	enableNotificationsAccessibilityLabel: {
		id: "features.Onboarding.views.NotificationPrompt.enableNotificationsAccessibilityLabel",
		defaultMessage: "Enable notifications",
	},
	disableNotificationsAccessibilityLabel: {
		id: "features.Onboarding.views.NotificationPrompt.disableNotificationsAccessibilityLabel",
		defaultMessage: "Do not enable notifications",
	},
} satisfies Record<string, MessageDescriptor>;
