import { INTERACTED_WITH_NOTIFICATION, recordEvent } from "@/utils/analytics";

/** The message types whose use is tracked. */
export const NotificationType = {
	CLIENT_VIEWED_QUOTE: "Client Viewed Quote",
	CLIENT_APPROVED_QUOTE: "Client Approved Quote",
	WORK_OVERVIEW_PUSH: "Work Overview Push",
	INCOMPLETE_VISIT_SUMMARY: "Incomplete Visit Summary",
	BANK_ACCOUNT_BROKEN: "Bank Account Broken",
	COMPLETE_HOSTED_ONBOARDING: "Complete Hosted Onboarding",
} as const;

const trackedTypes: string[] = Object.values(NotificationType);

export function trackNotificationInteraction(
	kind: string,
	notificationType: "push" | "in_app",
	interaction: "pressed" | "closed",
): void {
	if (!trackedTypes.includes(kind)) return;
	recordEvent({
		name: INTERACTED_WITH_NOTIFICATION,
		customAttributes: { notification: kind, interaction, notificationType },
		sendToAmplitude: true,
	});
}
