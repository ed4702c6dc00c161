/** The service has refused a bank. The message is written for users. */
export class BankRefusal extends Error {
	constructor(
		message: string,
		/** The user must pass two-factor authentication again, and can then try the same bank. */
		readonly needsTwoFactorCode = false,
	) {
		super(message);
	}
}
