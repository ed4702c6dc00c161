import { withTimeout } from "@/utils/withTimeout";
import { type BankLink, type BankLogin, OPENING_TIMEOUT_MS } from "./types";

export const bankLink: BankLink = {
	async open(token) {
		const { createPlaidLinkSession } = await import("react-native-plaid-link-sdk");
		return new Promise<BankLogin>((resolve, reject) => {
			const sessionPromise = createPlaidLinkSession({
				token,
				onEvent: () => undefined,
				onSuccess: ({ publicToken, metadata: { accounts } }) => {
					const [account] = accounts;
					if (account) resolve({ publicToken, accountId: account.id, last4: account.mask });
					else reject(new Error("No bank account was chosen"));
				},
				// `error` is an empty object if nothing failed, and not every error has a text for people.
				onExit: ({ error, metadata }) =>
					resolve({ status: metadata?.status ?? "", hasFailed: Boolean(error?.errorCode) }),
			});
			// Workaround for react-native-plaid-link-sdk 13.2.0: it doesn't report a lost connection. A session that loads after
			// the time limit isn't opened.
			withTimeout(sessionPromise, OPENING_TIMEOUT_MS)
				.then((session) => session.open())
				.catch(reject);
		});
	},
};
