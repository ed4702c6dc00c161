import { retryRead } from "@/utils/unconfirmedRequests";
import { isSameCharge } from "./matchPayments";
import { isCancelledByUser, toEarlierOutcome } from "./outcomes";
import { runCharge } from "./runCharge";
import type { Charge, ChargeOutcome, ChargeSteps, FetchBalanceAndPayments } from "./types";
import { hasUnconfirmedCharge } from "./unconfirmedCharges";

/*
 * Every charge of the app goes through here, whatever the payment method. A client is never charged twice, and a
 * payment that was made is never reported as failed.
 *
 * 1. Each invoice or quote has one charge at a time. A second tap gets the outcome of the first.
 * 2. The balance and the existing payments are fetched before anything is sent.
 * 3. The charge is stored on the phone as unconfirmed. That record survives a restart of the app and a logout.
 * 4. It is sent once. Only a payment without errors, or errors without a payment, decide the outcome.
 * 5. Otherwise the app searches for the payment until it is found, or until the request can't arrive any more.
 * 6. The same search precedes the next charge while one is unconfirmed. If its payment was made and the next charge
 *    differs, the user is told of the earlier payment, nothing more is charged, and the user decides again.
 * 7. Money that a card reader holds for another payment of the same invoice or quote is released first.
 */

interface RunningCharge {
	charge: Charge;
	outcomePromise: Promise<ChargeOutcome>;
}

/** Keeps the running charges in memory. After a restart of the app only the stored unconfirmed charges are left. */
export function createCharge() {
	/** By the id of the invoice or quote. */
	const runningCharges = new Map<string, RunningCharge>();

	/** Never rejects. */
	return function charge<Prepared = void>(
		newCharge: Charge,
		steps: ChargeSteps<Prepared>,
		fetchBalanceAndPayments: FetchBalanceAndPayments,
	): Promise<ChargeOutcome> {
		const { workObjectId } = newCharge;
		const runningCharge = runningCharges.get(workObjectId);

		const chargeAfterRunningOne = async (): Promise<ChargeOutcome> => {
			const runningOutcome = await runningCharge?.outcomePromise;
			const run = () => runCharge(newCharge, steps, fetchBalanceAndPayments);
			if (!runningCharge || !runningOutcome) return run();
			if (isCancelledByUser(runningOutcome)) return run();
			if (isSameCharge(runningCharge.charge, newCharge)) return runningOutcome;
			if (runningOutcome.type !== "collected") return run();
			const { paymentRecordId } = runningOutcome;
			const latestBalance = await retryRead(() =>
				fetchBalanceAndPayments({ forSearch: true }),
			).catch(() => undefined);
			return toEarlierOutcome(runningCharge.charge, {
				paymentRecordId,
				amountDue: latestBalance?.amountDue,
			});
		};

		const outcomePromise = chargeAfterRunningOne()
			.catch((failure): ChargeOutcome => {
				// While a charge is unconfirmed, an error in the app doesn't prove that nothing was charged.
				if (hasUnconfirmedCharge(workObjectId)) return { type: "unclear" };
				return { type: "refused", failure };
			})
			.finally(() => {
				const isNewestCharge = runningCharges.get(workObjectId)?.outcomePromise === outcomePromise;
				if (isNewestCharge) runningCharges.delete(workObjectId);
			});
		runningCharges.set(workObjectId, { charge: newCharge, outcomePromise });
		return outcomePromise;
	};
}
export const charge = createCharge();
