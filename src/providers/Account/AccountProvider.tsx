import { createContext, type PropsWithChildren, useContext, useEffect } from "react";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { useAppState } from "@/utils/appState";
import { ADVANCED_LOGGING_ENABLED, recordError } from "@/utils/logging";
import type { Feature } from "@/utils/permissions";
import { storage } from "@/utils/storage";
import { noAccountData } from "./accountCopy";
import { type AccountState, useAccount } from "./useAccount";

/** Follows a feature by which the service enables full logging for an account. */
function useAdvancedLogging(features: Feature[]): void {
	useEffect(() => {
		const isEnabled = features.some(
			({ name, enabled }) => name === "Advanced Client Logging" && enabled,
		);
		try {
			storage.write(ADVANCED_LOGGING_ENABLED, isEnabled);
		} catch (error) {
			recordError(error);
		}
	}, [features]);
}

export function createAccountContext() {
	const Context = createContext<AccountState>({
		...noAccountData,
		restFeatures: [],
		featuresByKey: { enabled: {} },
		error: undefined,
		hasServiceResponded: false,
		fetchAccount: async () => undefined,
		refetchAccount: async () => undefined,
		clearAccount: () => undefined,
	});
	Context.displayName = "AccountContext";

	function AccountProvider({ children }: PropsWithChildren) {
		const accountState = useAccount();
		const { features, refetchAccount } = accountState;
		useAdvancedLogging(features);
		useEffect(() => {
			void refetchAccount();
		}, [refetchAccount]);
		useRefetchOnConnection(refetchAccount);
		useAppState((appState) => {
			if (appState === "active") void refetchAccount();
		});
		return <Context value={accountState}>{children}</Context>;
	}
	return { Context, AccountProvider };
}

export const { Context: AccountContext, AccountProvider } = createAccountContext();

/** The signed-in user's business. */
export const useAccountContext = () => useContext(AccountContext);
