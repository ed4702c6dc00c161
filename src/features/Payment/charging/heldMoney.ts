import { cardReader } from "@/platform/cardReader";
import { secrets } from "@/platform/secrets";
import { HELD_MONEY_PREFIX, signedInOwner } from "@/utils/storage";
import { sendReaderCommand } from "../cardReader/readerCommands";
import { isSameCharge } from "./matchPayments";
import type { Charge } from "./types";

/*
 * Reading a card at a reader puts a hold on the client's money. An unused hold blocks it for a week, so each payment
 * that was begun ends here in one of two ways:
 *
 * - `confirmCapture`: the service has captured the money.
 * - `release`: the payment is cancelled. The processor refuses that if the money was captured meanwhile.
 *
 * Until then, a retry of the same payment uses the same hold, so that the card isn't charged twice. Once the card is
 * read, the hold is also stored on the phone. If the app is ended, or the user logs out, it is released once somebody of
 * the same business is signed in.
 */

/** After this time the bank has released the hold itself. */
const MAX_HOLD_MS = 8 * 24 * 3_600_000;

/** Allows a reader to charge one payment. */
export interface PaymentIntent {
	paymentIntentId: string;
	clientSecret: string;
}
interface StartedPayment extends PaymentIntent {
	charge: Charge;
	isCardRead?: boolean;
	timer?: ReturnType<typeof setTimeout>;
}

/** By the id of the invoice or quote. */
const startedPayments = new Map<string, StartedPayment>();

const cancelPaymentIntent = ({ paymentIntentId, clientSecret }: PaymentIntent): void =>
	sendReaderCommand({
		actionName: "cancelPaymentIntent",
		paymentIntentId,
		secret: clientSecret,
	});

function removeStoredIntent(paymentIntentId: string): void {
	secrets.remove(HELD_MONEY_PREFIX + paymentIntentId).catch(() => undefined);
}

let isListening = false;
function listenForCancellations() {
	if (isListening) return;
	isListening = true;
	cardReader.listen(({ detail }) => {
		if (detail.action === "onCancelPaymentIntentComplete")
			removeStoredIntent(detail.extra.paymentIntentId);
	});
}

export const heldMoney = {
	start(charge: Charge, intent: PaymentIntent): void {
		startedPayments.set(charge.workObjectId, { ...intent, charge });
	},
	/** Releases what is held for a different payment of the same invoice or quote. */
	releaseOtherPayment(charge: Charge): void {
		const startedPayment = startedPayments.get(charge.workObjectId);
		if (startedPayment && !isSameCharge(startedPayment.charge, charge))
			heldMoney.release(charge.workObjectId);
	},
	/** Returns the payment intent of an earlier attempt at the same payment, which isn't released any more. */
	reuseIntent(charge: Charge): PaymentIntent | undefined {
		heldMoney.releaseOtherPayment(charge);
		const startedPayment = startedPayments.get(charge.workObjectId);
		clearTimeout(startedPayment?.timer);
		return startedPayment;
	},
	/** The card has been read, so money is held from now on. */
	storeCardRead(workObjectId: string): void {
		const startedPayment = startedPayments.get(workObjectId);
		if (!startedPayment) return;
		startedPayment.isCardRead = true;
		const readAt = Date.now();
		const accountId = signedInOwner()?.accountId;
		const storedIntent = [startedPayment.clientSecret, readAt, accountId].join(" ");
		secrets
			.write(HELD_MONEY_PREFIX + startedPayment.paymentIntentId, storedIntent)
			.catch(() => undefined);
	},
	/** The service has captured the money. */
	confirmCapture(workObjectId: string): void {
		const startedPayment = startedPayments.get(workObjectId);
		startedPayments.delete(workObjectId);
		if (startedPayment?.isCardRead) removeStoredIntent(startedPayment.paymentIntentId);
	},
	/** `delayMs` delays the release while the user may still retry. */
	release(workObjectId: string, delayMs = 0): void {
		const startedPayment = startedPayments.get(workObjectId);
		if (!startedPayment) return;
		clearTimeout(startedPayment.timer);
		if (delayMs) {
			startedPayment.timer = setTimeout(() => heldMoney.release(workObjectId), delayMs);
			return;
		}
		startedPayments.delete(workObjectId);
		if (!startedPayment.isCardRead) return;
		listenForCancellations();
		cancelPaymentIntent(startedPayment);
	},
	/** Releases the holds that an ended app or a logout has left behind, if they are of the signed-in business. */
	async releaseLeftovers(): Promise<void> {
		for (const key of await secrets.keys()) {
			if (!key.startsWith(HELD_MONEY_PREFIX)) continue;
			const paymentIntentId = key.slice(HELD_MONEY_PREFIX.length);
			const storedIntent = await secrets.read(key);
			const [clientSecret, readAt, accountId] = storedIntent?.split(" ") ?? [];
			const isInUse = [...startedPayments.values()].some(
				(startedPayment) => startedPayment.paymentIntentId === paymentIntentId,
			);
			if (!clientSecret || isInUse) continue;
			listenForCancellations();
			const isExpired = Number(readAt) < Date.now() - MAX_HOLD_MS;
			const isOfSignedInBusiness = !accountId || accountId === signedInOwner()?.accountId;
			if (isExpired) removeStoredIntent(paymentIntentId);
			else if (isOfSignedInBusiness) cancelPaymentIntent({ paymentIntentId, clientSecret });
		}
	},
};
