import { outside } from "../outside";
import type { BankAccountSetup } from "./types";

declare module "../outside" {
	interface Questions {
		/** "a bank" chooses an account; anything else is the status in which the person leaves. */
		"the login at the bank?": "a bank" | "requires_credentials" | "institution_not_found" | "";
	}
	interface Reports {
		"bank login opened": undefined;
	}
}

export const bankAccountSetup: BankAccountSetup = {
	async open() {
		outside.report("bank login opened", undefined);
		let status: string;
		try {
			status = await outside.ask("the login at the bank?", "a bank");
		} catch {
			return { status: "", hasFailed: true };
		}
		if (status !== "a bank") return { status, hasFailed: false };
		// The stand-in service reads from it which bank it is.
		const publicToken = `public_test_BoiseValleyCreditUnion_4420_${crypto.randomUUID()}`;
		return { publicToken, accountId: "account-test-4420", last4: "4420" };
	},
};

export type { BankLogin } from "./types";
