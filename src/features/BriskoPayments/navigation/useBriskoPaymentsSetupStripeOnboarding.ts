import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import type { BriskoPaymentsSetupStripeOnboardingDocument } from "./useBriskoPaymentsSetupStripeOnboarding.generated";

export const BRISKO_PAYMENTS_SETUP_STRIPE_ONBOARDING: BriskoPaymentsSetupStripeOnboardingDocument = gql`
	mutation briskoPaymentsSetupStripeOnboarding {
		data: briskoPaymentsSetupStripeOnboarding {
			onboardingSetup {
				refreshUrl
				returnUrl
				url
			}
			userErrors {
				message
				path
			}
		}
	}
`;

/** Gets the URL of the card processor's page for the business's details. */
export function useBriskoPaymentsSetupStripeOnboarding() {
	const [setUpOnboarding, { loading }] = useMutation(BRISKO_PAYMENTS_SETUP_STRIPE_ONBOARDING);
	const handleSetupStripeOnboarding = useCallback(
		() => apolloFormSubmitPromise(() => setUpOnboarding()),
		[setUpOnboarding],
	);
	return { handleSetupStripeOnboarding, loading };
}
