import type { CardProcessor } from "../cardEntry";

interface BankHolder {
	name: string;
	email?: string;
}

/** The account's payment method, or why there is none: the user left, or something went wrong. */
export type BankSetupOutcome = { paymentMethodId: string } | "canceled" | "failed";

export interface BankAccountSetup {
	/**
	 * Lets the user choose and authorise a bank account on the card processor's own screens. `clientSecret`
	 * belongs to the set-up that the service has created for it. Never rejects.
	 */
	link(
		processor: CardProcessor,
		clientSecret: string,
		holder: BankHolder,
	): Promise<BankSetupOutcome>;
}
