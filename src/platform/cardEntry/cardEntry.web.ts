import { outside, simulateStep } from "../outside";
import { type CardEntry, type EnteredCard, NO_PAYMENT_METHOD_ID } from "./types";

declare module "../outside" {
	interface Questions {
		/** An error simulates a refusal, "no id" a response without an id. */
		"the card processor's answer?": "an id" | "no id";
	}
	interface Reports {
		/** What was sent to the processor, without a number. */
		"payment method made": { id: string; billing: object };
		"bank token made": { country: string; currency: string; last4: string };
	}
}

let cardInField: EnteredCard | undefined;
export const setCardInField = (card: EnteredCard | undefined) => {
	cardInField = card;
};

export const cardEntry: CardEntry = {
	async createPaymentMethod(_processor, billing) {
		if (!cardInField?.complete) throw new Error("Card details not complete");
		const { brand, last4, expiryMonth, expiryYear } = cardInField;
		await simulateStep();
		const outcome = await outside.ask("the card processor's answer?", "an id");
		if (outcome === "no id") throw new Error(NO_PAYMENT_METHOD_ID);
		// The stand-in service reads the card from the id.
		const cardDetails = [brand.replaceAll(" ", ""), last4, expiryMonth, expiryYear];
		const id = `pm_test_${cardDetails.join("_")}_${crypto.randomUUID()}_${billing.name ?? ""}`;
		outside.report("payment method made", { id, billing });
		return id;
	},

	async createBankToken(_processor, { accountNumber, country, currency }) {
		await simulateStep();
		await outside.ask("the card processor's answer?", "an id");
		const last4 = accountNumber.slice(-4);
		outside.report("bank token made", { country, currency, last4 });
		return `btok_test_${last4}_${crypto.randomUUID()}`;
	},
};
