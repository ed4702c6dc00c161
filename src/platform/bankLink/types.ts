export type BankLogin =
	| {
			publicToken: string;
			/** The chosen account's. */
			accountId: string;
			/** Its last digits. */
			last4?: string;
	  }
	/** Nothing was chosen; `status` says how far the person came. */
	| { status: string; hasFailed: boolean };

/** How long the bank's page may load, in milliseconds. */
export const OPENING_LIMIT = 30_000;

/** The screens of an outside service, on which somebody signs in to his bank and chooses an account. */
export interface BankLink {
	/** With the token that the service gave for this once. Fails when the screens can't open. */
	open(linkToken: string): Promise<BankLogin>;
}
