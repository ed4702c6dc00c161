import type { Fields } from "../../core/types";

/** Why a charge is declined, by the card's last digits. */
const declineReasons: Record<string, string> = {
	"0002": "Your card was declined.",
	"9995": "Your card has insufficient funds.",
	"0069": "Your card has expired.",
	"0341": "Your card was declined.",
};
/** Undefined for a card that can be charged. */
export const declineReasonOf = (last4: string): string | undefined => declineReasons[last4];

/** Whether a charge needs a second call, which confirms it. */
export const needsConfirmation = (last4: string): boolean => last4 === "3155";

/** Reads the card from the payment method's id, as the app's browser build writes it. */
export function cardOfStripeId(stripeId: string) {
	const [, , brand = "", last4 = "", month, year, , ...name] = stripeId.split("_");
	return {
		// "AmericanExpress" has two words, "MasterCard" has one.
		brand: brand.replace(/(?<=[a-z])(?=[A-Z](?!ard))/g, " "),
		last4,
		expiryMonth: Number(month),
		expiryYear: 2000 + Number(year),
		nameOnCard: name.join("_") || null,
	};
}

const monthNumber = (year: number, month: number) => year * 12 + month;

/** For how many months a card is still valid, including the current one. */
export function validMonthsOf({ expiryYear, expiryMonth }: Fields, now: Date): number {
	// The months of a `Date` begin with 0, those of a card with 1. So the current month counts.
	return monthNumber(expiryYear, expiryMonth) - monthNumber(now.getFullYear(), now.getMonth());
}
