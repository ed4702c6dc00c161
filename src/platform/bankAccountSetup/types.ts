import type { CardProcessor } from "../cardEntry";

interface BankHolder {
	name: string;
	email?: string;
}

/** A payment method that stands for the account; or the person left, or something went wrong. */
export type BankSetupOutcome = { paymentMethodId: string } | "canceled" | "failed";

export interface BankAccountSetup {
	/**
	 * Lets a person find and release a bank account on the card processor's own screens. `clientSecret` is of
	 * the set-up that the service has begun for it. Never fails.
	 */
	link(
		processor: CardProcessor,
		clientSecret: string,
		holder: BankHolder,
	): Promise<BankSetupOutcome>;
}
