import { unconfirmedRequests } from "@/utils/storage";
import { type SearchOutcome, searchForResult } from "@/utils/unconfirmedRequests";
import { isPaymentOfCharge } from "./matchPayments";
import type {
	EarlierPayment,
	FetchBalanceAndPayments,
	FoundPayment,
	UnconfirmedCharge,
} from "./types";

export const readUnconfirmedCharge = (workObjectId: string): UnconfirmedCharge | undefined =>
	unconfirmedRequests.read<UnconfirmedCharge>(workObjectId);

/** Whether an invoice or quote has a charge whose outcome is unknown. */
export const hasUnconfirmedCharge = (workObjectId: string): boolean =>
	readUnconfirmedCharge(workObjectId) !== undefined;

/**
 * Finds out the outcome of an unconfirmed charge, for callers that are about to charge something else. Undefined if
 * there is none.
 */
export async function resolveUnconfirmedCharge(
	workObjectId: string,
	fetchBalanceAndPayments: FetchBalanceAndPayments,
): Promise<SearchOutcome<EarlierPayment> | undefined> {
	const earlierCharge = readUnconfirmedCharge(workObjectId);
	if (!earlierCharge) return undefined;
	const searchOutcome = await searchForPayment(earlierCharge, fetchBalanceAndPayments);
	if (searchOutcome.type !== "found") return searchOutcome;
	return { type: "found", found: { ...earlierCharge, ...searchOutcome.found } };
}

/**
 * Searches for the payment of an unconfirmed charge, and updates the stored record. `isAnswered`: the service has given
 * its final response, so that one successful query is enough.
 */
export async function searchForPayment(
	charge: UnconfirmedCharge,
	fetchBalanceAndPayments: FetchBalanceAndPayments,
	{ isAnswered = false } = {},
): Promise<SearchOutcome<FoundPayment>> {
	const fetchPayment = async (): Promise<FoundPayment | undefined> => {
		const { payments, amountDue } = await fetchBalanceAndPayments({ forSearch: true });
		const payment = payments.find((candidate) => isPaymentOfCharge(charge, candidate));
		return payment && { paymentRecordId: payment.id, amountDue };
	};
	const searchOutcome = await searchForResult({ sentAt: charge.sentAt, isAnswered }, fetchPayment);
	if (searchOutcome.type === "found")
		removeConfirmedCharge(charge.workObjectId, searchOutcome.found.paymentRecordId);
	if (searchOutcome.type === "absent") unconfirmedRequests.remove(charge.workObjectId);
	return searchOutcome;
}

/**
 * Removes the charge that made this payment. Unconfirmed charges of other users on this phone must not match the same
 * payment.
 */
export function removeConfirmedCharge(workObjectId: string, paymentId: string): void {
	unconfirmedRequests.remove(workObjectId);
	unconfirmedRequests.updateAll<UnconfirmedCharge>(workObjectId, (otherCharge) => ({
		...otherCharge,
		paymentIds: [...otherCharge.paymentIds, paymentId],
	}));
}
