import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import type { ParamsOf } from "@/navigation/routes";
import type { MoneyManagementSetupStripeOnboardingDocument } from "./useMoneyManagementSetupStripeOnboardingMutation.generated";

const SETUP_STRIPE_ONBOARDING: MoneyManagementSetupStripeOnboardingDocument = gql`
	mutation moneyManagementSetupStripeOnboarding {
		data: moneyManagementSetupStripeOnboarding {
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

/** Gets a new page of the processor, on which the owner proves their identity. Rejects with a `FormSubmitError`. */
export function useMoneyManagementSetupStripeOnboardingMutation() {
	const [setUp] = useMutation(SETUP_STRIPE_ONBOARDING);
	const handleSetupStripeOnboarding = useCallback(async (): Promise<
		ParamsOf<"MoneyManagementStripeHostedWebview"> | undefined
	> => {
		const { data } = await apolloFormSubmitPromise(setUp);
		const { url, returnUrl, refreshUrl } = data.onboardingSetup ?? {};
		if (!url || !returnUrl || !refreshUrl)
			throw new Error("There is no address of the onboarding page");
		return { url, returnUrl, refreshUrl };
	}, [setUp]);
	return { handleSetupStripeOnboarding };
}
