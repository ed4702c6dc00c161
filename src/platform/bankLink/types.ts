export type BankLogin =
	| {
			publicToken: string;
			/** The id of the chosen account. */
			accountId: string;
			/** The last digits of the account's number. */
			last4?: string;
	  }
	/** Nothing was chosen; `status` says how far the person came. */
	| { status: string; hasFailed: boolean };

/** How long the bank's page may load, in milliseconds. */
export const OPENING_TIMEOUT_MS = 30_000;

/** A third party's screens, where the user signs in to a bank and chooses an account. */
export interface BankLink {
	/** `linkToken` is the service's token for a single use. Rejects if the screens can't open. */
	open(linkToken: string): Promise<BankLogin>;
}
