import { type LogDetails, useBriskoLogging } from "./useBriskoLogging";
import type { ChargeOptions } from "./useEnterCardPayment";
import { useProcessingPayment } from "./useProcessingPayment";

const noOfflineDetails = {};

/** Charges a card or an account, and logs what goes wrong. Pass the same `scopeContext` each time. */
export function useCardCollection(
	{
		collectPaymentData,
		paymentAmount,
		tipAmount,
	}: Pick<ChargeOptions, "collectPaymentData" | "paymentAmount" | "tipAmount">,
	scopeContext: LogDetails,
) {
	const { workObjectId, workObjectType, paymentAmount: balance } = collectPaymentData;
	const logger = useBriskoLogging({
		scope: "PaymentReviewView",
		scopeContext,
		filterExpectedErrors: true,
	});
	const { performCollection } = useProcessingPayment(
		noOfflineDetails,
		paymentAmount,
		workObjectId,
		workObjectType,
		logger,
		tipAmount,
		balance,
	);
	return { performCollection, logger };
}
