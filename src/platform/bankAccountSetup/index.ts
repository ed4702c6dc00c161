import type { BankAccountSetup, BankLogin } from "./types";

export const bankAccountSetup: BankAccountSetup = {
	async open(token) {
		const { createPlaidLinkSession } = await import("react-native-plaid-link-sdk");
		return new Promise<BankLogin>((resolve, reject) => {
			createPlaidLinkSession({
				token,
				onSuccess: ({ publicToken, metadata: { accounts } }) => {
					const [account] = accounts;
					if (account) resolve({ publicToken, accountId: account.id, last4: account.mask });
					else reject(new Error("No bank account was chosen"));
				},
				onExit: ({ error, metadata }) =>
					resolve({ status: metadata?.status ?? "", hasFailed: Boolean(error?.displayMessage) }),
			})
				.then((session) => session.open())
				.catch(reject);
		});
	},
};

export type { BankLogin } from "./types";
