import { inTime } from "@/utils/inTime";
import { type BankLink, type BankLogin, OPENING_LIMIT } from "./types";

export const bankLink: BankLink = {
	async open(token) {
		const { createPlaidLinkSession } = await import("react-native-plaid-link-sdk");
		return new Promise<BankLogin>((resolve, reject) => {
			const loading = createPlaidLinkSession({
				token,
				onEvent: () => undefined,
				onSuccess: ({ publicToken, metadata: { accounts } }) => {
					const [account] = accounts;
					if (account) resolve({ publicToken, accountId: account.id, last4: account.mask });
					else reject(new Error("No bank account was chosen"));
				},
				// Without an error there is an empty one, and not all have a text for people.
				onExit: ({ error, metadata }) =>
					resolve({ status: metadata?.status ?? "", hasFailed: Boolean(error?.errorCode) }),
			});
			// It says nothing when the line drops. What loads after that isn't opened any more.
			inTime(loading, OPENING_LIMIT)
				.then((session) => session.open())
				.catch(reject);
		});
	},
};
