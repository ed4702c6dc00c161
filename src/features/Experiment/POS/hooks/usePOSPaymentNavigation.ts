import { type CollectPaymentData, mustAcceptTerms } from "@/features/Payment/forScreens";
import { useCurrencySymbol } from "@/hooks/useAccountFormats";
import { COLLECT_PAYMENT_ROUTE, open, POS_TAP_TO_PAY_PAYMENT_ROUTE } from "@/navigation/routes";
import { randomUUID } from "@/platform/uuid";

/** Opens a sale's payment: tap to pay at once, or the choice of a payment method. */
export function usePOSPaymentNavigation({ onTermsMissing }: { onTermsMissing: () => void }) {
	const currency = useCurrencySymbol();
	const navigateToPOSPayment = (
		collectPaymentData: CollectPaymentData,
		{ isByTap }: { isByTap: boolean },
	) => {
		const { workObjectId, workObjectType, clientId, paymentAmount = 0 } = collectPaymentData;
		const sessionId = randomUUID();
		if (!isByTap) {
			open(COLLECT_PAYMENT_ROUTE, {
				clientId,
				workObjectId,
				workObjectType,
				isClientNew: true,
				sessionId,
			});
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
	};
	return { navigateToPOSPayment };
}
