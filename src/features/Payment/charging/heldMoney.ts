import { cardReader, type ReaderCommand } from "@/platform/cardReader";
import { secrets } from "@/platform/secrets";
import { HELD_MONEY_PREFIX as PREFIX, signedInOwner } from "@/utils/storage";
import { isSameCharge } from "./matches";
import type { Charge } from "./types";

/*
 * Reading a card at a reader puts a hold on the client's money. An unused hold blocks it for a week, so each payment
 * that was begun ends here in one of two ways:
 *
 * - `taken`: the service has captured the money.
 * - `release`: the payment is cancelled. The processor refuses that if the money was captured meanwhile.
 *
 * Until then, a retry of the same payment uses the same hold, so that the card isn't charged twice. Once the card is
 * read, the hold is also stored on the phone. If the app is ended, or the user logs out, it is released once somebody of
 * the same business is signed in.
 */

/** After this time the bank has released the hold itself. */
const LONGEST_HOLD = 8 * 24 * 3_600_000;

interface Intent {
	paymentIntentId: string;
	clientSecret: string;
}
interface Begun extends Intent {
	charge: Charge;
	isCardRead?: boolean;
	timer?: ReturnType<typeof setTimeout>;
}

/** By the id of the invoice or quote. */
const begun = new Map<string, Begun>();

const free = ({ paymentIntentId, clientSecret: secret }: Intent) => {
	const command: ReaderCommand = { actionName: "cancelPaymentIntent", paymentIntentId, secret };
	cardReader.cardReaderPostMessageWithPayload(JSON.stringify(command));
};
const forget = (paymentIntentId: string) =>
	void secrets.remove(PREFIX + paymentIntentId).catch(() => undefined);

let isListening = false;
function listen() {
	if (isListening) return;
	isListening = true;
	cardReader.listen(({ detail }) => {
		if (detail.action === "onCancelPaymentIntentComplete") forget(detail.extra.paymentIntentId);
	});
}

export const heldMoney = {
	begin(charge: Charge, intent: Intent): void {
		begun.set(charge.workObjectId, { ...intent, charge });
	},
	/** Returns the payment intent of an earlier attempt at the same payment. That of a different one is released. */
	goOnWith(charge: Charge): Intent | undefined {
		const one = begun.get(charge.workObjectId);
		if (!one) return undefined;
		clearTimeout(one.timer);
		if (isSameCharge(one.charge, charge)) return one;
		heldMoney.release(charge.workObjectId);
		return undefined;
	},
	cardIsRead(workObjectId: string): void {
		const one = begun.get(workObjectId);
		if (!one) return;
		one.isCardRead = true;
		const note = [one.clientSecret, Date.now(), signedInOwner()?.accountId].join(" ");
		secrets.write(PREFIX + one.paymentIntentId, note).catch(() => undefined);
	},
	taken(workObjectId: string): void {
		const one = begun.get(workObjectId);
		begun.delete(workObjectId);
		if (one?.isCardRead) forget(one.paymentIntentId);
	},
	/** `after` delays the release, in milliseconds, if the user may still retry. */
	release(workObjectId: string, after = 0): void {
		const one = begun.get(workObjectId);
		if (!one) return;
		clearTimeout(one.timer);
		if (after) {
			one.timer = setTimeout(() => heldMoney.release(workObjectId), after);
			return;
		}
		begun.delete(workObjectId);
		if (!one.isCardRead) return;
		listen();
		free(one);
	},
	/** Releases the holds that an ended app or a logout has left behind, if they are of the signed-in business. */
	async releaseLeftovers(): Promise<void> {
		for (const key of await secrets.keys()) {
			if (!key.startsWith(PREFIX)) continue;
			const paymentIntentId = key.slice(PREFIX.length);
			const [clientSecret, readAt, accountId] = (await secrets.read(key))?.split(" ") ?? [];
			const isKnown = [...begun.values()].some((one) => one.paymentIntentId === paymentIntentId);
			if (!clientSecret || isKnown) continue;
			listen();
			if (Number(readAt) < Date.now() - LONGEST_HOLD) forget(paymentIntentId);
			else if (!accountId || accountId === signedInOwner()?.accountId)
				free({ paymentIntentId, clientSecret });
		}
	},
};
