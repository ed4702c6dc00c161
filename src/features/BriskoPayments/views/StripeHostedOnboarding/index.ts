import { needsParams } from "@/components/NeedsParams";
import { StripeHostedOnboardingLoader } from "./StripeHostedOnboardingLoader";

export const StripeHostedOnboarding = needsParams(
	["url", "returnUrl", "refreshUrl"],
	StripeHostedOnboardingLoader,
);
