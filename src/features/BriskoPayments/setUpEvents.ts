import type { BriskoPaymentsDefaultPaymentPreference, InvoiceOrQuote } from "@/graphql/enums";
import type { EventRecording } from "@/utils/analytics";

const paymentsEvent = (name: string): EventRecording => ({ name, sendToAmplitude: true });

export const eventBriskoPaymentsStripeOnboardingCompleted = paymentsEvent(
	"Completed Brisko Payments Stripe Onboarding",
);
export const eventViewedBriskoPaymentsLandingScreen = paymentsEvent(
	"Viewed Brisko Payments Landing Screen",
);
export const eventClickedBriskoPaymentsGetStarted = paymentsEvent(
	"Clicked Brisko Payments Get Started",
);
export const eventClickedBriskoPaymentsLearnMore = paymentsEvent(
	"Clicked Brisko Payments Learn More",
);
export const eventClickedBriskoPaymentsContinueToStripe = paymentsEvent(
	"Clicked Brisko Payments Continue To Stripe",
);
export const eventClickedBriskoPaymentsConnectWithPlaid = paymentsEvent(
	"Clicked Brisko Payments Connect With Plaid",
);
export const eventClickedBriskoPaymentsEnterDetailsManually = paymentsEvent(
	"Clicked Brisko Payments Enter Details Manually",
);
export const eventClickedBriskoPaymentsPayoutAccountUpdate = paymentsEvent(
	"Clicked Brisko Payments Payout Account Update",
);

export const eventToggledMandatoryPaymentMethodOnFile = (enabled: boolean): EventRecording => ({
	...paymentsEvent("Toggled Mandatory Payment Method On File"),
	customAttributes: { enabled },
});
export const eventClickedDefaultPaymentOptions = (
	objectType: InvoiceOrQuote,
	preference: BriskoPaymentsDefaultPaymentPreference,
): EventRecording => ({
	...paymentsEvent("Clicked Default Payment Options"),
	customAttributes: {
		object_type: objectType.toLowerCase(),
		preference: preference.toLowerCase(),
	},
});
export const eventDisabledBriskoPayments = (reason: string, details: string): EventRecording => ({
	...paymentsEvent("Disabled Brisko Payments"),
	customAttributes: { reason, details },
});
