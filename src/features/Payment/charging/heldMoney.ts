import { cardReader, type ReaderCommand } from "@/platform/cardReader";
import { secrets } from "@/platform/secrets";
import { isSameCharge } from "./matches";
import type { Charge } from "./types";

/*
 * A card that was read at a reader has its money held, until that is taken or let go. What is held and never
 * taken stays gone from the client's account for a week, so each payment that was begun ends here in one of the
 * two ways:
 *
 * - `taken`: the service has captured it.
 * - `release`: it won't be taken. The processor refuses that for a payment that was captured meanwhile.
 *
 * Until then another try at the same payment goes on with it, so that the card isn't charged for two. From the
 * moment in which the card is read it is noted on the phone, too: an ended app lets go of it at the next start.
 */

/** By then the bank has let go of it. */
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

/** By what is paid. */
const begun = new Map<string, Begun>();
const PREFIX = "heldMoney:";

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
	/** What an earlier try at the same payment has begun. Any other one is let go. */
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
		const note = `${one.clientSecret} ${Date.now()}`;
		secrets.write(PREFIX + one.paymentIntentId, note).catch(() => undefined);
	},
	taken(workObjectId: string): void {
		const one = begun.get(workObjectId);
		begun.delete(workObjectId);
		if (one?.isCardRead) forget(one.paymentIntentId);
	},
	/** Later, where somebody may try again. */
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
	/** What an ended app has left behind. */
	async releaseLeftovers(): Promise<void> {
		for (const key of await secrets.keys()) {
			if (!key.startsWith(PREFIX)) continue;
			const paymentIntentId = key.slice(PREFIX.length);
			const [clientSecret, readAt] = (await secrets.read(key))?.split(" ") ?? [];
			const isKnown = [...begun.values()].some((one) => one.paymentIntentId === paymentIntentId);
			if (!clientSecret || isKnown) continue;
			listen();
			if (Number(readAt) < Date.now() - LONGEST_HOLD) forget(paymentIntentId);
			else free({ paymentIntentId, clientSecret });
		}
	},
};
