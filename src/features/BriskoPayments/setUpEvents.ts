import type { EventRecording } from "@/utils/analytics";

const event = (name: string): EventRecording => ({ name, sendToAmplitude: true });

/** What is recorded of the payments account, as `recordEvent` takes it. */
export const eventBriskoPaymentsStripeOnboardingCompleted = event(
	"Completed Brisko Payments Stripe Onboarding",
);
export const eventViewedBriskoPaymentsLandingScreen = event(
	"Viewed Brisko Payments Landing Screen",
);
export const eventClickedBriskoPaymentsGetStarted = event("Clicked Brisko Payments Get Started");
export const eventClickedBriskoPaymentsLearnMore = event("Clicked Brisko Payments Learn More");
export const eventClickedBriskoPaymentsContinueToStripe = event(
	"Clicked Brisko Payments Continue To Stripe",
);
export const eventClickedBriskoPaymentsConnectWithPlaid = event(
	"Clicked Brisko Payments Connect With Plaid",
);
export const eventClickedBriskoPaymentsEnterDetailsManually = event(
	"Clicked Brisko Payments Enter Details Manually",
);
export const eventClickedBriskoPaymentsPayoutAccountUpdate = event(
	"Clicked Brisko Payments Payout Account Update",
);

export const eventToggledMandatoryPaymentMethodOnFile = (enabled: boolean): EventRecording => ({
	...event("Toggled Mandatory Payment Method On File"),
	customAttributes: { enabled },
});
export const eventClickedDefaultPaymentOptions = (
	objectType = "unknown",
	preference = "unknown",
): EventRecording => ({
	...event("Clicked Default Payment Options"),
	customAttributes: {
		object_type: objectType.toLowerCase(),
		preference: preference.toLowerCase(),
	},
});
export const eventDisabledBriskoPayments = (reason: string, details: string): EventRecording => ({
	...event("Disabled Brisko Payments"),
	customAttributes: { reason, details },
});
