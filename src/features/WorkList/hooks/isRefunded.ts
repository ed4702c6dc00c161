import { PaymentRecordAdjustmentType } from "@/graphql/enums";
import { sumAmounts } from "@/utils/workObjectAmounts";

interface Payment {
	adjustmentType: string;
	amount: number;
}

/** Whether a sale's balance is only what was given back. The buyer has gone, so that isn't left to pay. */
export function isRefunded(balance = 0, payments: readonly Payment[] = []): boolean {
	const refunds = payments.filter(
		({ adjustmentType }) => adjustmentType === PaymentRecordAdjustmentType.REFUND,
	);
	return refunds.length > 0 && balance <= sumAmounts(refunds.map(({ amount }) => amount));
}
