import { lastSeenTotals } from "@/hooks/useQuoteTotalCheck";
import { commonMessages } from "@/intl";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { unconfirmedRequests } from "@/utils/storage";
import { retryRead, UserCancelledError } from "@/utils/unconfirmedRequests";
import { withTimeout } from "@/utils/withTimeout";
import { heldMoney } from "./heldMoney";
import { isSameCharge } from "./matchPayments";
import { messages } from "./messages";
import { findRefusal, toCollectedOutcome, toEarlierOutcome, toRefusedOutcome } from "./outcomes";
import type {
	BalanceAndPayments,
	Charge,
	ChargeOutcome,
	ChargeResponse,
	ChargeSteps,
	FetchBalanceAndPayments,
	UnconfirmedCharge,
} from "./types";
import {
	readUnconfirmedCharge,
	removeConfirmedCharge,
	searchForPayment,
} from "./unconfirmedCharges";

const SECOND_BALANCE_TIMEOUT_MS = 5000;

/* The errors of a charge have no codes, so these cases can only be told by the service's texts. */

const ALREADY_PAID_ERRORS = [
	"This invoice has already been paid",
	"This deposit has already been paid",
	"No balance due on this invoice",
	"You can not pay more than the total of the invoice",
];
const REPEATED_TRANSACTION_ERROR =
	"An identical transaction was submitted very recently, please check if a recent payment already exists";

/** Makes one charge, by the rules of `charge`, which ensures that it is the only one of its invoice or quote. */
export async function runCharge<Prepared>(
	newCharge: Charge,
	{ prepare, confirmBilledDeposit, send }: ChargeSteps<Prepared>,
	fetchBalanceAndPayments: FetchBalanceAndPayments,
): Promise<ChargeOutcome> {
	const isOnline = isDeviceOnline();
	const earlierCharge = readUnconfirmedCharge(newCharge.workObjectId);
	if (earlierCharge) {
		const outcome = isOnline
			? await settleEarlierCharge(earlierCharge, newCharge, fetchBalanceAndPayments)
			: toUnclearOutcome(earlierCharge, newCharge);
		if (outcome) return outcome;
	}
	if (!isOnline) return { type: "refused", message: messages.notSent };

	let latestBalance: BalanceAndPayments;
	try {
		latestBalance = await retryRead(() => fetchBalanceAndPayments({ forSearch: false }));
	} catch (failure) {
		if (failure instanceof UserCancelledError) return { type: "refused", failure };
		return { type: "refused", message: messages.notSent };
	}
	const refusal = findRefusal(newCharge, latestBalance);
	if (refusal) return refusal;

	const { billingInvoice } = latestBalance;
	if (billingInvoice) await confirmBilledDeposit?.(billingInvoice);
	heldMoney.releaseOtherPayment(newCharge);
	// Methods without a step to prepare have nothing to pass on: their `Prepared` is void.
	const prepared = (await prepare?.()) as Prepared;
	if (prepare || billingInvoice) {
		// Another user may have paid while the card was being read or the question was open. If this check fails, the
		// first one counts.
		const firstBalance = latestBalance;
		latestBalance = await withTimeout(
			fetchBalanceAndPayments({ forSearch: false }),
			SECOND_BALANCE_TIMEOUT_MS,
		).catch(() => firstBalance);
		const lateRefusal = findRefusal(newCharge, latestBalance);
		if (lateRefusal) return lateRefusal;
	}

	const sentCharge: UnconfirmedCharge = {
		...newCharge,
		quoteTotal: lastSeenTotals.get(newCharge.workObjectId),
		paymentIds: latestBalance.payments.map(({ id }) => id),
		sentAt: Date.now(),
	};
	const isStored = unconfirmedRequests.write(sentCharge.workObjectId, sentCharge);
	if (!isStored) return { type: "refused", message: commonMessages.phoneHasNoRoom };
	const onNextRequest = () => {
		sentCharge.sentAt = Date.now();
		unconfirmedRequests.write(sentCharge.workObjectId, sentCharge);
	};
	const response = await send(prepared, onNextRequest).catch(
		(failure): ChargeResponse => ({ failure }),
	);
	return settleSentCharge(sentCharge, response, fetchBalanceAndPayments);
}

/** The outcome names the earlier charge only if the new one differs from it, and so wasn't sent. */
const toUnclearOutcome = (earlierCharge: Charge, newCharge: Charge): ChargeOutcome =>
	isSameCharge(earlierCharge, newCharge) ? { type: "unclear" } : { type: "unclear", earlierCharge };

/** Returns undefined if the earlier charge wasn't made, so that the new one can be sent. */
async function settleEarlierCharge(
	earlierCharge: UnconfirmedCharge,
	newCharge: Charge,
	fetchBalanceAndPayments: FetchBalanceAndPayments,
): Promise<ChargeOutcome | undefined> {
	const searchOutcome = await searchForPayment(earlierCharge, fetchBalanceAndPayments);
	switch (searchOutcome.type) {
		case "absent":
			return undefined;
		case "unclear":
			return toUnclearOutcome(earlierCharge, newCharge);
		case "found": {
			const payment = searchOutcome.found;
			return isSameCharge(earlierCharge, newCharge)
				? toCollectedOutcome(earlierCharge, payment.paymentRecordId)
				: toEarlierOutcome(earlierCharge, payment);
		}
	}
}

/** Finds out from the response, or from a search for the payment, whether the client was charged. */
async function settleSentCharge(
	sentCharge: UnconfirmedCharge,
	response: ChargeResponse,
	fetchBalanceAndPayments: FetchBalanceAndPayments,
): Promise<ChargeOutcome> {
	const { workObjectId } = sentCharge;
	const { paymentRecord, errors, failure } = response;
	const serviceError = errors?.[0];
	if (paymentRecord && !serviceError) {
		removeConfirmedCharge(workObjectId, paymentRecord.id);
		const emails = paymentRecord.client?.emails ?? [];
		const clientEmail = emails.find(({ primary }) => primary)?.address;
		return { ...toCollectedOutcome(sentCharge, paymentRecord.id), clientEmail };
	}
	if (outcomeOf(failure) === "unsent") {
		unconfirmedRequests.remove(workObjectId);
		return { type: "refused", message: messages.notSent };
	}

	const errorText = serviceError?.message ?? "";
	const isAlreadyPaid = ALREADY_PAID_ERRORS.includes(errorText);
	// These errors may be about this same charge, if a bad connection delivered it twice.
	const mayBeOwnPayment = isAlreadyPaid || errorText === REPEATED_TRANSACTION_ERROR;
	if (serviceError && !paymentRecord && !mayBeOwnPayment) {
		unconfirmedRequests.remove(workObjectId);
		return { type: "refused", failure: serviceError };
	}
	const searchOutcome = await searchForPayment(sentCharge, fetchBalanceAndPayments, {
		isAnswered: isAlreadyPaid,
	});
	switch (searchOutcome.type) {
		case "found":
			return toCollectedOutcome(sentCharge, searchOutcome.found.paymentRecordId);
		case "unclear":
			return { type: "unclear" };
		case "absent":
			return { ...toRefusedOutcome(response), balance: isAlreadyPaid ? "changed" : undefined };
	}
}
