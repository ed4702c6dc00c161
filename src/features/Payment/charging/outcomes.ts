import type { MessageDescriptor } from "react-intl";
import { commonMessages } from "@/intl";
import { toCents } from "@/utils/format";
import { outcomeOf } from "@/utils/network";
import { UserCancelledError } from "@/utils/unconfirmedRequests";
import { PayableWorkObjectTypes } from "../utils";
import { messages } from "./messages";
import type {
	BalanceAndPayments,
	Charge,
	ChargeOutcome,
	ChargeResponse,
	FoundPayment,
	UnconfirmedCharge,
} from "./types";

type RefusedOutcome = Extract<ChargeOutcome, { type: "refused" }>;

/** The user has left before anything was charged. */
export const isCancelledByUser = (outcome: ChargeOutcome): boolean =>
	outcome.type === "refused" && outcome.failure instanceof UserCancelledError;

export const toCollectedOutcome = (
	{ amount, tipAmount, quoteTotal }: UnconfirmedCharge,
	paymentRecordId: string,
) => ({ type: "collected", paymentRecordId, amount, tipAmount, quoteTotal }) as const;

export const toEarlierOutcome = (
	{ amount, tipAmount, method, quoteTotal }: Charge,
	payment: FoundPayment,
): ChargeOutcome => ({
	type: "earlier",
	payment: { ...payment, amount, tipAmount, method, quoteTotal },
});

/** The reason to show once it is certain that nothing was charged. */
export function toRefusedOutcome({ errors, failure, message }: ChargeResponse): RefusedOutcome {
	if (errors?.length) return { type: "refused", failure: errors[0] };
	if (!failure) return { type: "refused", message };
	if (outcomeOf(failure) === "refused") return { type: "refused", failure };
	return { type: "refused", message: messages.notMade };
}

/** Why the balance doesn't allow a charge. Undefined if it does. */
export function findRefusal(
	{ workObjectType, amount }: Charge,
	{ amountDue, isDeleted, isFinanced }: BalanceAndPayments,
): RefusedOutcome | undefined {
	const refuseAsSettled = (message: MessageDescriptor): RefusedOutcome => ({
		type: "refused",
		message,
		balance: "settled",
	});
	if (isDeleted) return refuseAsSettled(commonMessages.recordGone);
	if (isFinanced) return refuseAsSettled(messages.financed);
	if (toCents(amountDue) <= 0) {
		const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
		return refuseAsSettled(isInvoice ? messages.invoiceAlreadyPaid : messages.depositAlreadyPaid);
	}
	if (toCents(amount) > toCents(amountDue))
		return { type: "refused", message: messages.lessIsDue, balance: "changed" };
	return undefined;
}
