import type { ApolloClient } from "@apollo/client";
import type { RuleName } from "@/providers/Authorization";
import { UserCancelledError } from "@/utils/unconfirmedRequests";
import { type Charge, type ChargeOutcome, charge } from "../charging";
import { fetchBalanceAndPayments } from "../charging/fetchBalanceAndPayments";
import { heldMoney, type PaymentIntent } from "../charging/heldMoney";
import type { ChargeSteps, FetchBalanceAndPayments } from "../charging/types";
import { createDeferred } from "./createDeferred";
import { captureIntent, createIntent } from "./intentRequests";

interface AttemptOptions {
	/** The user's rights, which decide whether the app can see that a deposit is billed already. */
	can: (right: RuleName) => boolean;
	/** Asks whether to take such a deposit. */
	confirmBilledDeposit: ChargeSteps["confirmBilledDeposit"];
}

/** One attempt to charge a card at a reader, from its payment intent to the capture of that same intent. */
export interface ReaderAttempt {
	/**
	 * Resolves with the intent that the reader will charge, or with the outcome if the charge ends without one. Stays
	 * pending after a cancellation, unless there turns out to be a payment.
	 */
	intentOrOutcomePromise: Promise<PaymentIntent | ChargeOutcome>;
	outcomePromise: Promise<ChargeOutcome>;
	/** Captures the money, now that the card has been read. */
	capture: () => void;
	/** Has no effect once the capture has begun. */
	cancel: () => void;
}

/** Starts an attempt, by the rules of `charge`. */
export function startReaderAttempt(
	client: ApolloClient,
	newCharge: Charge,
	{ can, confirmBilledDeposit }: AttemptOptions,
): ReaderAttempt {
	const { workObjectId } = newCharge;
	let phase: "waitingForCard" | "cancelled" | "cardRead" | "captureSent" = "waitingForCard";
	const intentOrOutcome = createDeferred<PaymentIntent | ChargeOutcome>();
	const cardRead = createDeferred<void>();
	const cancellation = createDeferred<never>();
	/** Rejects as soon as the user cancels. */
	const unlessCancelled = <Value>(promise: Promise<Value>): Promise<Value> =>
		Promise.race([promise, cancellation.promise]);

	async function reuseOrCreateIntent(): Promise<PaymentIntent> {
		const earlierIntent = heldMoney.reuseIntent(newCharge);
		if (earlierIntent) return earlierIntent;
		const newIntent = await unlessCancelled(createIntent(client, newCharge));
		heldMoney.start(newCharge, newIntent);
		return newIntent;
	}

	const steps: ChargeSteps<PaymentIntent> = {
		confirmBilledDeposit,
		async prepare() {
			if (phase === "cancelled") throw new UserCancelledError();
			const intent = await reuseOrCreateIntent();
			intentOrOutcome.resolve(intent);
			await unlessCancelled(cardRead.promise);
			return intent;
		},
		send({ paymentIntentId }, onNextRequest) {
			phase = "captureSent";
			return captureIntent(client, paymentIntentId, onNextRequest);
		},
	};

	const fetchBalance: FetchBalanceAndPayments = ({ forSearch }) => {
		const balancePromise = fetchBalanceAndPayments(client, newCharge, { forSearch, can });
		// A user who cancels can use another payment method at once, even on a slow connection.
		return forSearch ? balancePromise : unlessCancelled(balancePromise);
	};

	function finishAttempt(outcome: ChargeOutcome): void {
		const isCancelled = phase === "cancelled";
		if (phase === "captureSent" && outcome.type === "collected")
			heldMoney.confirmCapture(workObjectId);
		// After a cancellation `cancelPaymentIntent` decides when the money is released.
		else if (!isCancelled && outcome.type !== "unclear") heldMoney.release(workObjectId);

		// If there was no intent, the reader would otherwise wait for it forever.
		const hasPayment = outcome.type === "collected" || outcome.type === "earlier";
		if (hasPayment || !isCancelled) intentOrOutcome.resolve(outcome);
	}

	const outcomePromise = charge(newCharge, steps, fetchBalance);
	void outcomePromise.then(finishAttempt);
	return {
		intentOrOutcomePromise: intentOrOutcome.promise,
		outcomePromise,
		capture() {
			if (phase !== "waitingForCard") return;
			phase = "cardRead";
			cardRead.resolve();
		},
		cancel() {
			if (phase !== "waitingForCard") return;
			phase = "cancelled";
			cancellation.reject(new UserCancelledError());
		},
	};
}
