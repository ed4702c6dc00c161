import { useCallback } from "react";
import { type CollectPaymentData, mustAcceptTerms } from "@/features/Payment/forScreens";
import { useCurrencySymbol } from "@/hooks/useAccountFormats";
import { COLLECT_PAYMENT_ROUTE, open, POS_TAP_TO_PAY_PAYMENT_ROUTE } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";

/** Opens a sale's payment: tap to pay at once, or the choice of a payment method. */
export function usePOSPaymentNavigation(onTermsMissing?: () => void) {
	const currency = useCurrencySymbol();
	const navigateToPOSPayment = useCallback(
		(collectPaymentData: CollectPaymentData, isByTap: boolean) => {
			const { workObjectId, workObjectType, clientId, paymentAmount = 0 } = collectPaymentData;
			const sessionId = randomUUID();
			if (!isByTap) {
				const workObject = { clientId, workObjectId, workObjectType, isClientNew: true };
				open(COLLECT_PAYMENT_ROUTE, { ...workObject, sessionId });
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
				collectPaymentData: { ...collectPaymentData, isClientNew: true },
				shouldRequestTtpIosTos: mustAcceptTerms(collectPaymentData),
				showTtpTosPermisssionError: onTermsMissing,
			});
		},
		[currency, onTermsMissing],
	);
	return { navigateToPOSPayment };
}
