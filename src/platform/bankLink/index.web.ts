import { withTimeout } from "@/utils/withTimeout";
import { outside, simulateStep } from "../outside";
import { type BankLink, OPENING_TIMEOUT_MS } from "./types";

declare module "../outside" {
	interface Questions {
		/** `NO_ANSWER` simulates a lost connection. */
		"the bank's page loads?": boolean;
		/** "a bank" if the user chooses an account there, otherwise the status in which the user leaves the page. */
		"the login at the bank?": "a bank" | "requires_credentials" | "institution_not_found" | "";
	}
	interface Reports {
		"bank login opened": undefined;
	}
}

export const bankLink: BankLink = {
	async open() {
		await withTimeout(
			outside.ask("the bank's page loads?", true).then(() => simulateStep()),
			OPENING_TIMEOUT_MS,
		);
		outside.report("bank login opened", undefined);
		let status: string;
		try {
			status = await outside.ask("the login at the bank?", "a bank");
		} catch {
			return { status: "", hasFailed: true };
		}
		if (status !== "a bank") return { status, hasFailed: false };
		// The stand-in service reads the bank from the token.
		const publicToken = `public_test_BoiseValleyCreditUnion_4420_${crypto.randomUUID()}`;
		return { publicToken, accountId: "account-test-4420", last4: "4420" };
	},
};
