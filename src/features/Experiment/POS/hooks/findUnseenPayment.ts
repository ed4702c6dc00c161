import type { ApolloClient } from "@apollo/client";
import { PayableWorkObjectTypes } from "@/features/Payment";
import {
	fetchBalanceAndPayments,
	isSuccessfulPayment,
	resolveUnconfirmedCharge,
} from "@/features/Payment/forScreens";
import type { LastSale } from "@/utils/lastSale";
import { sumAmounts } from "@/utils/workObjectAmounts";

type UnseenPayment =
	| { type: "paid"; paidAmount: number }
	| { type: "unpaid" }
	| { type: "invoiceDeleted" }
	/** There was a charge, and it isn't known yet whether it succeeded. */
	| { type: "unconfirmed" };

/**
 * Finds a payment of the last sale that the seller hasn't seen: the charge's outcome was unknown, or the app ended before
 * it could show it.
 */
export async function findUnseenPayment(
	client: ApolloClient,
	{ invoiceId, paidAmount }: LastSale,
): Promise<UnseenPayment> {
	const workObject = { workObjectType: PayableWorkObjectTypes.INVOICE, workObjectId: invoiceId };
	const fetchPayments = ({ forSearch }: { forSearch: boolean }) =>
		fetchBalanceAndPayments(client, workObject, { forSearch });

	const chargeOutcome = await resolveUnconfirmedCharge(invoiceId, fetchPayments);
	if (chargeOutcome?.type === "unclear") return { type: "unconfirmed" };
	if (chargeOutcome?.type === "found")
		return { type: "paid", paidAmount: chargeOutcome.found.amount };
	if (paidAmount !== undefined) return { type: "paid", paidAmount };

	const { amountDue, payments } = await fetchPayments({ forSearch: true });
	const successfulPayments = payments.filter(isSuccessfulPayment);
	if (successfulPayments.length > 0)
		return { type: "paid", paidAmount: sumAmounts(successfulPayments.map(({ amount }) => amount)) };
	// If nothing is due although nothing was paid, the invoice no longer exists.
	return { type: amountDue > 0 ? "unpaid" : "invoiceDeleted" };
}
