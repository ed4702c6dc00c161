import { createContext, type PropsWithChildren, useContext } from "react";
import { type Account, defaultAccount, type Feature, type Lab } from "@/utils/permissions";

export type FetchPolicy = "cache-first" | "network-only" | "cache-and-network" | "no-cache";

export interface AccountState {
	account: Account;
	features: Feature[];
	/** The account's own switches, in the shape of features. */
	restFeatures: Feature[];
	labs: Lab[];
	error: Error | undefined;
	/** Resolves with nothing when it fails; then `error` says why. */
	fetchAccount(fetchPolicy?: FetchPolicy): Promise<Account | undefined>;
	refetchAccount(): Promise<Account | undefined>;
	clearAccount(): void;
}

export const AccountContext = createContext<AccountState>({
	account: defaultAccount,
	features: [],
	restFeatures: [],
	labs: [],
	error: undefined,
	fetchAccount: async () => undefined,
	refetchAccount: async () => undefined,
	clearAccount: () => undefined,
});
AccountContext.displayName = "AccountContext";

export const useAccountContext = () => useContext(AccountContext);

/** The signed-in person's business; so far it only renders the app. */
export function AccountProvider({ children }: PropsWithChildren) {
	return children;
}
