import { useCallback } from "react";
import { type CollectPaymentData, mustAcceptTerms } from "@/features/Payment/forScreens";
import { useCurrencySymbol } from "@/hooks/useAccountFormats";
import { COLLECT_PAYMENT_ROUTE, open, POS_TAP_TO_PAY_PAYMENT_ROUTE } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";
import { useAuthorize } from "@/providers/Authorization";

/** Opens the payment: tap to pay at once, or the choice of a payment method. */
export function usePOSPaymentNavigation(onTermsMissing?: () => void) {
	const isPilot = useAuthorize().can("viewMobilePOSPilot");
	const currency = useCurrencySymbol();
	const navigateToPOSPayment = useCallback(
		(collectPaymentData: CollectPaymentData) => {
			const { workObjectId, workObjectType, clientId, paymentAmount = 0 } = collectPaymentData;
			const sessionId = randomUUID();
			if (!isPilot) {
				open(COLLECT_PAYMENT_ROUTE, { clientId, workObjectId, workObjectType, sessionId });
				return;
			}
			open(POS_TAP_TO_PAY_PAYMENT_ROUTE, {
				modelId: workObjectId,
				route: workObjectType,
				paymentInfo: {
					amountToCharge: paymentAmount,
					outstandingBalance: paymentAmount,
					currency,
					sessionId,
				},
				collectPaymentData,
				shouldRequestTtpIosTos: mustAcceptTerms(collectPaymentData),
				showTtpTosPermisssionError: onTermsMissing,
			});
		},
		[isPilot, currency, onTermsMissing],
	);
	return { navigateToPOSPayment, isPilot };
}
