/*
 * Maps the tracked moments of the point of sale to the texts that are sent for them. Callers pass
 * a member of `PosEvent`, and `trackPosEvent` puts its text into the `interaction` attribute
 * beside a fixed experiment name, so a changed text changes the recorded data.
 */
import { INTERACTED_WITH_EXPERIMENT, recordEvent } from "@/utils/analytics";

/** Analytics of the point of sale. */
export const PosEvent = {
	ViewedOnboarding: "Onboarding Viewed",
	ViewedHome: "Home Viewed",
	ViewedSettings: "Settings Viewed",
	ViewedClientList: "Client List Viewed",
	ViewedClientDetails: "Client Details Viewed",
	ViewedPaymentsList: "Payments List Viewed",
	ViewedPaymentDetails: "Payment Details Viewed",
	ViewedPaymentAmountForm: "Payment Amount Form Viewed",
	ViewedDemoPaymentAmountForm: "Demo Payment Amount Form Viewed",
	ViewedPaymentConfirmation: "Payment Confirmation Viewed",
	ViewedDemoPaymentConfirmation: "Demo Payment Confirmation Viewed",
	ViewedDemoMockPayment: "Demo Mock Payment Viewed",
	ViewedPaymentSuccess: "Payment Success Viewed",
	ViewedDemoPaymentSuccess: "Demo Payment Success Viewed",
	UpdatedPaymentClient: "Payment Client Updated",
} as const;
/**
 * The union of the texts, not of the keys: "Home Viewed" fits this type, "ViewedHome" doesn't.
 */
export type PosEvent = (typeof PosEvent)[keyof typeof PosEvent];

/** All of them are one event, told apart by their `interaction`. */
export const trackPosEvent = (interaction: PosEvent): void =>
	recordEvent({
		name: INTERACTED_WITH_EXPERIMENT,
		customAttributes: { experiment: "Mobile POS Pilot", interaction },
		sendToAmplitude: true,
	});
