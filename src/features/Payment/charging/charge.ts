import type { MessageDescriptor } from "react-intl";
import { lastSeenTotals } from "@/hooks/useQuoteTotalCheck";
import { commonMessages } from "@/intl";
import { toCents } from "@/utils/format";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { unconfirmedRequests } from "@/utils/storage";
import {
	retryRead,
	type SearchOutcome,
	searchForResult,
	UserCancelledError,
} from "@/utils/unconfirmedRequests";
import { withTimeout } from "@/utils/withTimeout";
import { PayableWorkObjectTypes } from "../utils";
import { heldMoney } from "./heldMoney";
import { isPaymentOfCharge, isSameCharge } from "./matchPayments";
import { messages } from "./messages";
import type {
	BalanceAndPayments,
	Charge,
	ChargeOutcome,
	ChargeResponse,
	ChargeSteps,
	EarlierPayment,
	UnconfirmedCharge,
} from "./types";

/*
 * Every charge of the app goes through here, whatever the payment method. A client is never charged twice, and a
 * payment that was made is never reported as failed.
 *
 * 1. Each invoice or quote has one charge at a time. A second tap gets the outcome of the first.
 * 2. The balance and the existing payments are fetched before anything is sent.
 * 3. The charge is stored on the phone as open. That record survives a restart of the app and a logout.
 * 4. It is sent once. Only a payment without errors, or errors without a payment, decide the outcome.
 * 5. Otherwise the app searches for the payment until it is found, or until the request can't arrive any more.
 * 6. An open charge is settled like this before the next one is sent. If its payment was made and the next charge
 *    differs, the user is told of the earlier payment, nothing more is charged, and the user decides again.
 * 7. Money that a card reader holds for another payment of the same invoice or quote is released first.
 */

type FetchBalanceAndPayments = (options: { forSearch: boolean }) => Promise<BalanceAndPayments>;

/** Keeps the running charges in memory. After a restart of the app only the stored open charges are left. */
export function createCharge() {
	const runningCharges = new Map<string, { wanted: Charge; outcome: Promise<ChargeOutcome> }>();

	/** `look` fetches the balance and the payments from the service. Never rejects. */
	return function charge<Prepared = void>(
		newCharge: Charge,
		steps: ChargeSteps<Prepared>,
		fetchBalanceAndPayments: FetchBalanceAndPayments,
	): Promise<ChargeOutcome> {
		const { workObjectId } = newCharge;
		const runningCharge = runningCharges.get(workObjectId);
		const startCharge = async (): Promise<ChargeOutcome> => {
			const runningOutcome = await runningCharge?.outcome;
			if (!runningCharge || !runningOutcome || isCancelledByUser(runningOutcome))
				return runCharge(newCharge, steps, fetchBalanceAndPayments);
			if (isSameCharge(runningCharge.wanted, newCharge)) return runningOutcome;
			if (runningOutcome.type !== "collected")
				return runCharge(newCharge, steps, fetchBalanceAndPayments);
			const latestBalance = await retryRead(() =>
				fetchBalanceAndPayments({ forSearch: true }),
			).catch(() => undefined);
			const { paymentRecordId } = runningOutcome;
			return toEarlierOutcome(runningCharge.wanted, { paymentRecordId, due: latestBalance?.due });
		};
		const outcome = startCharge()
			// While a charge is open, an error in the app doesn't prove that nothing was charged.
			.catch(
				(failure): ChargeOutcome =>
					hasUnconfirmedCharge(workObjectId) ? { type: "unclear" } : { type: "refused", failure },
			)
			.finally(() => {
				if (runningCharges.get(workObjectId)?.outcome === outcome)
					runningCharges.delete(workObjectId);
			});
		runningCharges.set(workObjectId, { wanted: newCharge, outcome });
		return outcome;
	};
}
export const charge = createCharge();

/**
 * Finds out the outcome of an open charge, for callers that are about to charge something else. Undefined if no charge
 * is open.
 */
export async function resolveUnconfirmedCharge(
	workObjectId: string,
	fetchBalanceAndPayments: FetchBalanceAndPayments,
): Promise<SearchOutcome<EarlierPayment> | undefined> {
	const earlierCharge = unconfirmedRequests.read<UnconfirmedCharge>(workObjectId);
	if (!earlierCharge) return undefined;
	const searchOutcome = await searchForPayment(earlierCharge, fetchBalanceAndPayments);
	return searchOutcome.type === "found"
		? { ...searchOutcome, found: { ...earlierCharge, ...searchOutcome.found } }
		: searchOutcome;
}

/** Whether an invoice or quote has a charge whose outcome is unknown. */
export const hasUnconfirmedCharge = (workObjectId: string): boolean =>
	unconfirmedRequests.read(workObjectId) !== undefined;

const toEarlierOutcome = (earlierCharge: Charge, payment: FoundPayment): ChargeOutcome => {
	const { amount, tipAmount, method, quoteTotal } = earlierCharge;
	return { type: "earlier", payment: { ...payment, amount, tipAmount, method, quoteTotal } };
};

async function runCharge<Prepared>(
	newCharge: Charge,
	{ prepare, confirmBilledDeposit, send }: ChargeSteps<Prepared>,
	fetchBalanceAndPayments: FetchBalanceAndPayments,
): Promise<ChargeOutcome> {
	const earlierCharge = unconfirmedRequests.read<UnconfirmedCharge>(newCharge.workObjectId);
	const isOnline = isDeviceOnline();
	if (earlierCharge) {
		const isSame = isSameCharge(earlierCharge, newCharge);
		const searchOutcome: SearchOutcome<FoundPayment> = isOnline
			? await searchForPayment(earlierCharge, fetchBalanceAndPayments)
			: { type: "unclear" };
		if (searchOutcome.type === "unclear")
			return isSame ? searchOutcome : { ...searchOutcome, earlierCharge };
		if (searchOutcome.type === "found")
			return isSame
				? toCollectedOutcome(earlierCharge, searchOutcome.found)
				: toEarlierOutcome(earlierCharge, searchOutcome.found);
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
	if (latestBalance.billingInvoice) await confirmBilledDeposit?.(latestBalance.billingInvoice);

	heldMoney.reuseIntent(newCharge);
	const prepared = (await prepare?.()) as Prepared;
	if (prepare || latestBalance.billingInvoice) {
		// Another user may have paid while the card was being read or the question was open. If this check fails, the
		// first one counts.
		const balanceBeforeSending = await withTimeout(
			fetchBalanceAndPayments({ forSearch: false }),
			5000,
		).catch(() => latestBalance);
		const lateRefusal = findRefusal(newCharge, balanceBeforeSending);
		if (lateRefusal) return lateRefusal;
		latestBalance = balanceBeforeSending;
	}

	const sentCharge: UnconfirmedCharge = {
		...newCharge,
		quoteTotal: lastSeenTotals.get(newCharge.workObjectId),
		paymentIds: latestBalance.payments.map(({ id }) => id),
		sentAt: Date.now(),
	};
	if (!unconfirmedRequests.write(sentCharge.workObjectId, sentCharge))
		return { type: "refused", message: commonMessages.phoneHasNoRoom };
	const onNextRequest = () => {
		sentCharge.sentAt = Date.now();
		unconfirmedRequests.write(sentCharge.workObjectId, sentCharge);
	};
	const response = await send(prepared, onNextRequest).catch(
		(failure): ChargeResponse => ({ failure }),
	);

	const { paymentRecord, errors } = response;
	if (paymentRecord && !errors?.length) {
		removeConfirmedCharge(sentCharge.workObjectId, paymentRecord.id);
		const emails = paymentRecord.client?.emails ?? [];
		const clientEmail = emails.find(({ primary }) => primary)?.address;
		return {
			...toCollectedOutcome(sentCharge, { paymentRecordId: paymentRecord.id }),
			clientEmail,
		};
	}
	if (outcomeOf(response.failure) === "unsent") {
		unconfirmedRequests.remove(sentCharge.workObjectId);
		return { type: "refused", message: messages.notSent };
	}
	const serviceError = errors?.[0];
	const isAlreadyPaid = ALREADY_PAID_ERRORS.includes(serviceError?.message ?? "");
	if (
		serviceError &&
		!paymentRecord &&
		!isAlreadyPaid &&
		serviceError.message !== REPEATED_TRANSACTION_ERROR
	) {
		unconfirmedRequests.remove(sentCharge.workObjectId);
		return { type: "refused", failure: serviceError };
	}
	const searchOutcome = await searchForPayment(sentCharge, fetchBalanceAndPayments, isAlreadyPaid);
	if (searchOutcome.type === "found") return toCollectedOutcome(sentCharge, searchOutcome.found);
	if (searchOutcome.type === "unclear") return searchOutcome;
	return { ...toRefusedOutcome(response), balance: isAlreadyPaid ? "changed" : undefined };
}

/** The user has left before anything was charged. */
const isCancelledByUser = (outcome: ChargeOutcome) =>
	outcome.type === "refused" && outcome.failure instanceof UserCancelledError;

/** These errors may be about this same charge, if a bad connection delivered it twice. */
const ALREADY_PAID_ERRORS = [
	"This invoice has already been paid",
	"This deposit has already been paid",
	"No balance due on this invoice",
	"You can not pay more than the total of the invoice",
];
const REPEATED_TRANSACTION_ERROR =
	"An identical transaction was submitted very recently, please check if a recent payment already exists";

function findRefusal(
	{ workObjectType, amount }: Charge,
	{ due, isGone, isFinanced }: BalanceAndPayments,
): ChargeOutcome | undefined {
	const refuseAsSettled = (message: MessageDescriptor) =>
		({ type: "refused", message, balance: "settled" }) as const;
	if (isGone) return refuseAsSettled(commonMessages.recordGone);
	if (isFinanced) return refuseAsSettled(messages.financed);
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	if (toCents(due) <= 0)
		return refuseAsSettled(isInvoice ? messages.invoiceAlreadyPaid : messages.depositAlreadyPaid);
	if (toCents(amount) <= toCents(due)) return undefined;
	return { type: "refused", message: messages.lessIsDue, balance: "changed" };
}

const toCollectedOutcome = (
	{ amount, tipAmount, quoteTotal }: UnconfirmedCharge,
	{ paymentRecordId }: Omit<FoundPayment, "due">,
) => ({ type: "collected", paymentRecordId, amount, tipAmount, quoteTotal }) as const;

/** The reason to show once it is certain that nothing was charged. */
function toRefusedOutcome({
	errors,
	failure,
	message,
}: ChargeResponse): ChargeOutcome & { type: "refused" } {
	if (errors?.length) return { type: "refused", failure: errors[0] };
	if (failure && outcomeOf(failure) === "refused") return { type: "refused", failure };
	return { type: "refused", message: failure ? messages.notMade : message };
}

type FoundPayment = Pick<EarlierPayment, "paymentRecordId" | "due">;

/** Removes the charge that made this payment. Open charges of other users on this phone must not match it either. */
function removeConfirmedCharge(workObjectId: string, paymentId: string): void {
	unconfirmedRequests.remove(workObjectId);
	unconfirmedRequests.updateAll<UnconfirmedCharge>(workObjectId, (other) => ({
		...other,
		paymentIds: [...other.paymentIds, paymentId],
	}));
}

/** Searches for the payment of an open charge, and updates the stored record. */
async function searchForPayment(
	unconfirmedCharge: UnconfirmedCharge,
	fetchBalanceAndPayments: FetchBalanceAndPayments,
	isAnswered = false,
): Promise<SearchOutcome<FoundPayment>> {
	const searchOutcome = await searchForResult(
		{ sentAt: unconfirmedCharge.sentAt, isAnswered },
		async () => {
			const { payments, due } = await fetchBalanceAndPayments({ forSearch: true });
			const payment = payments.find((one) => isPaymentOfCharge(unconfirmedCharge, one));
			return payment && { paymentRecordId: payment.id, due };
		},
	);
	if (searchOutcome.type === "found")
		removeConfirmedCharge(unconfirmedCharge.workObjectId, searchOutcome.found.paymentRecordId);
	if (searchOutcome.type === "absent") unconfirmedRequests.remove(unconfirmedCharge.workObjectId);
	return searchOutcome;
}
