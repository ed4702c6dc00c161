import { cancelledByUser } from "@/graphql/submit";
import { useAccountDateInfo } from "@/hooks/useAccountFormats";
import type { ParamsOf } from "@/navigation/routes";
import { getNoonOfDay } from "@/utils/format";
import type { OfflinePaymentDetails } from "../../charging";
import { type PaymentProcessingState, useBriskoLogging, useProcessingPayment } from "../../hooks";
import type { SelectablePaymentMethods as Methods } from "../../utils";

export type FormValues = OfflinePaymentDetails & { paymentMethod?: Methods };
export type RecordingResult = PaymentProcessingState & { paymentMethod?: Methods };
const scopeContext = { component: "view", isCollectPaymentsRefreshMobile: true };

/** Carries the reason that the next screen shows. */
export class NotRecordedError extends Error {
	constructor(readonly state: PaymentProcessingState) {
		super(state.errorMessage);
	}
}

/** Returns a function that records the form's payment. It rejects if neither this one nor an earlier one was recorded. */
export function useRecordOfflinePayment(
	{ collectPaymentData, paymentAmount }: ParamsOf<"RecordOfflinePayment">,
	initialDate: string | undefined,
) {
	const logger = useBriskoLogging({ scope: "RecordOfflinePaymentView", scopeContext });
	const { timeZoneName } = useAccountDateInfo();
	// The form's details are given to `performCollection` when it is saved.
	const detailsBeforeSave: OfflinePaymentDetails = {};
	const tipAmount = undefined;
	const balance = collectPaymentData.paymentAmount;
	const { performCollection } = useProcessingPayment(
		detailsBeforeSave,
		paymentAmount,
		collectPaymentData.workObjectId,
		collectPaymentData.workObjectType,
		logger,
		tipAmount,
		balance,
	);
	return async ({
		paymentMethod,
		transactionDate,
		...details
	}: FormValues): Promise<RecordingResult> => {
		const offlineDetails: OfflinePaymentDetails = details;
		// An unchanged date means the time of saving.
		const isDateChanged = transactionDate !== initialDate;
		if (transactionDate && isDateChanged)
			offlineDetails.transactionDate = getNoonOfDay(new Date(transactionDate), timeZoneName);
		const result = await performCollection({ selectedPaymentType: paymentMethod }, offlineDetails);
		if (result.isCancelled) throw cancelledByUser;
		if (!result.paymentRecordId && !result.earlierPayment) throw new NotRecordedError(result);
		return { ...result, paymentMethod };
	};
}
