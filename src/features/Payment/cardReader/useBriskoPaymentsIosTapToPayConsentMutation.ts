import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { BRISKO_PAYMENTS_IOS_TAP_TO_PAY_CONSENT_MUTATION } from "./documents";

/** Records that the business has accepted the terms for payments on an iPhone. */
export function useBriskoPaymentsIosTapToPayConsentMutation() {
	const [send] = useMutation(BRISKO_PAYMENTS_IOS_TAP_TO_PAY_CONSENT_MUTATION);
	const briskoPaymentsIosTapToPayConsent = useCallback(
		() => apolloFormSubmitPromise(() => send()),
		[send],
	);
	return { briskoPaymentsIosTapToPayConsent };
}
