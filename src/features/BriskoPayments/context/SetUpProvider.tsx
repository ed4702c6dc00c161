import { useApolloClient } from "@apollo/client/react";
import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
} from "react";
import { useAccountContext } from "@/providers/Account";
import { useLatest } from "@/utils/useLatest";
import { emptyProgress, type SetUpStatus, toSetUpStatus } from "./setUpStatus";
import {
	BRISKO_PAYMENTS_SET_UP_QUERY,
	useBriskoPaymentsSetUpQuery,
} from "./useBriskoPaymentsSetUpQuery";
import { useSetUpPolling } from "./useSetUpPolling";

interface SetUpRefresh {
	isPollingData: boolean;
	/** Polls until a step is completed, or for some seconds. Resolves with the latest status. */
	refetchSetUpData: () => Promise<SetUpStatus>;
	/** Why there is no status yet. */
	error: Error | undefined;
	/** Updates the status with what the service has just said in another response. */
	updateSetUpStatus: (confirmedStatus: Partial<SetUpStatus>) => void;
	/** Refetches once, without a loading state. */
	refetchOnce: () => Promise<SetUpStatus | undefined>;
}

const unknownStatus: SetUpStatus = { phone: {}, contactInfo: {} };

const SetUpContext = createContext<SetUpStatus>(unknownStatus);
const SetUpRefreshContext = createContext<SetUpRefresh>({
	isPollingData: false,
	refetchSetUpData: async () => unknownStatus,
	error: undefined,
	updateSetUpStatus: () => undefined,
	refetchOnce: async () => undefined,
});

export const useSetUpContext = () => useContext(SetUpContext);
export const useSetUpRefreshContext = () => useContext(SetUpRefreshContext);

/** Provides the progress of the set-up to all its screens. */
export function SetUpProvider({ children }: PropsWithChildren) {
	const { cache } = useApolloClient();
	const { data, loading, error: queryError, refetch } = useBriskoPaymentsSetUpQuery();
	const { account, refetchAccount } = useAccountContext();
	const status = useMemo(() => toSetUpStatus(data, loading), [data, loading]);

	// The menu, quotes and invoices read from the account whether clients can pay online.
	const latestPaymentsEnabledRef = useLatest(account.briskoPaymentsEnabled);
	useEffect(() => {
		if (status.acceptedTos && !latestPaymentsEnabledRef.current) void refetchAccount();
	}, [status.acceptedTos, refetchAccount]);

	const { isPollingData, refetchSetUpData } = useSetUpPolling(status, refetch);
	const refetchOnce = useCallback(async () => {
		const response = await refetch().catch(() => undefined);
		return response?.data && toSetUpStatus(response.data);
	}, [refetch]);
	const updateSetUpStatus = useCallback(
		// The cached record of the progress has no fields for the first three.
		({ phone, contactInfo, loading: _, ...confirmedProgress }: Partial<SetUpStatus>) => {
			cache.updateQuery({ query: BRISKO_PAYMENTS_SET_UP_QUERY }, (cachedData) => {
				if (!cachedData) return undefined;
				return {
					...cachedData,
					briskoPaymentsMobileSignUpProgress: {
						...emptyProgress,
						...cachedData.briskoPaymentsMobileSignUpProgress,
						...confirmedProgress,
					},
				};
			});
		},
		[cache],
	);

	const error = data ? undefined : queryError;
	const refresh = useMemo(
		() => ({ isPollingData, refetchSetUpData, error, updateSetUpStatus, refetchOnce }),
		[isPollingData, refetchSetUpData, error, updateSetUpStatus, refetchOnce],
	);
	return (
		<SetUpContext value={status}>
			<SetUpRefreshContext value={refresh}>{children}</SetUpRefreshContext>
		</SetUpContext>
	);
}
