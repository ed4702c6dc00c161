/*
 * Fetches the onboarding status of the money account and shares it through a context. A request
 * starts when the app is idle, or when a consumer calls `refetchMoneyAccount`; both take the same
 * path and store their outcome with the user's id. Each render derives the status, error and
 * loading state from that outcome, and a result of another user is ignored. Separately, the
 * provider reports to the service that a signed-in user is in the split.
 */
import { useApolloClient } from "@apollo/client/react";
import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useState,
} from "react";
import { useRetriedQuery } from "@/graphql/recovery";
import { useAccountContext } from "@/providers/Account";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useEncodedUserId, useUserContext } from "@/providers/User";
import { waitUntilIdle, waitUntilStarted } from "@/utils/idle";
import type { OnboardingChecks, OnboardingStatus } from "./onboardingStatus";

interface MoneyManagementState {
	canViewMoneyManagement: boolean;
	accountId: string | undefined;
	/** Only valid once `isLoaded` is true. */
	onboardingChecks: OnboardingChecks;
	/** Refetches the status. Resolves when the context has it. */
	refetchMoneyAccount: () => Promise<OnboardingStatus>;
	/**
	 * Also true during a refetch, while an older status is still shown.
	 */
	loadingMoneyAccount: boolean;
	/** Why the status couldn't be loaded. */
	error: unknown;
	/**
	 * In the provider this stays false if the first fetch fails, so look at `error` as well.
	 */
	isLoaded: boolean;
}

const UNKNOWN_STATUS: OnboardingStatus = {
	accountId: undefined,
	onboardingChecks: {
		shouldSeeOnboardingFlow: false,
		isFirstTimeSignUp: false,
		shouldSkipStripeHostedOnboarding: false,
		shouldSkipCardConfirmation: false,
		isInPendingState: false,
		isInFailedState: false,
	},
};

export const MoneyManagementContext = createContext<MoneyManagementState>({
	...UNKNOWN_STATUS,
	canViewMoneyManagement: false,
	// Without a provider this promise never settles, so code awaiting it doesn't continue.
	refetchMoneyAccount: () => new Promise(() => undefined),
	loadingMoneyAccount: false,
	error: undefined,
	isLoaded: true,
});
MoneyManagementContext.displayName = "MoneyManagementContext";

export const useMoneyManagementContext = () => useContext(MoneyManagementContext);

/** True or undefined: a flag that is off can't be told from one that is still loading. */
export function useMoneyManagementSplitTreatment(): { inBriskoMoneySplit?: true } {
	return useFlags().flagEnabled(FLAGS.BriskoMoneyAlpha) ? { inBriskoMoneySplit: true } : {};
}

interface FetchResult {
	/** The status belongs to this user: another owner must never see this business's money. */
	userId: string;
	/**
	 * Kept beside `error` when a refetch fails after an earlier success.
	 */
	status?: OnboardingStatus;
	error?: unknown;
}

/** The status of the business's money account. Only the owner's phone requests it, and only when idle. */
export function MoneyManagementProvider({ children }: PropsWithChildren) {
	const client = useApolloClient();
	const signedInUserId = useEncodedUserId();
	const { accountOwner } = useUserContext().user;
	const { briskoPaymentsEnabled } = useAccountContext().account;
	const { inBriskoMoneySplit = false } = useMoneyManagementSplitTreatment();
	// Undefined for anybody but an owner in the split, which prevents the fetch and hides any
	// stored status.
	const userId = accountOwner && inBriskoMoneySplit ? signedInUserId : undefined;

	const [fetchResult, setFetchResult] = useState<FetchResult>();
	// A count, because requests can overlap: if one of two ends, 1 is left and loading stays true.
	const [runningRequestCount, setRunningRequestCount] = useState(0);
	const refetchMoneyAccount = useCallback(async () => {
		if (!userId) throw new Error("Only the owner has a money account");
		setRunningRequestCount((count) => count + 1);
		try {
			// Imported on demand, so the queries load only when first needed. Inside the `try`, a
			// failed import is handled like a failed request.
			const { fetchOnboardingStatus } = await import("./onboardingStatus");
			const status = await fetchOnboardingStatus(client, userId);
			setFetchResult({ userId, status });
			return status;
		} catch (error) {
			// Keeps this user's last status, so a failed refetch doesn't take the screen away; a
			// status of another user is dropped.
			setFetchResult((previousResult) => ({
				userId,
				error,
				status: getStatusOfUser(previousResult, userId),
			}));
			// Rethrown so that whoever awaits the refetch learns of the failure.
			throw error;
		} finally {
			setRunningRequestCount((count) => count - 1);
		}
	}, [client, userId]);

	useEffect(() => {
		// Being the owner isn't required here, unlike for the status.
		if (!inBriskoMoneySplit || !signedInUserId) return;
		const saveSplit = async () => {
			await waitUntilStarted();
			const { saveBriskoMoneySplit } = await import("./onboardingStatus");
			await saveBriskoMoneySplit(client);
		};
		// The next start of the app saves it again.
		saveSplit().catch(() => undefined);
	}, [client, inBriskoMoneySplit, signedInUserId]);
	const fetchStatusWithRetries = useRetriedQuery(refetchMoneyAccount);
	useEffect(() => {
		if (!userId) return;
		// The wait for idle isn't cancelled, so this flag keeps a former user's request from
		// starting after a change or unmount. A request already running goes on.
		let isCurrent = true;
		void waitUntilIdle().then(() => {
			if (isCurrent) void fetchStatusWithRetries();
		});
		return () => {
			isCurrent = false;
		};
	}, [userId, fetchStatusWithRetries]);

	// Derived while rendering rather than cleared in an effect, so a former user's status is gone
	// in the very render where the user changes.
	const status = getStatusOfUser(fetchResult, userId);
	// While there is an older status, a failed refetch isn't shown.
	const hasFailed = !status && fetchResult?.userId === userId;
	// Without a user or a result both ids are undefined and `hasFailed` is true, but the error is
	// still undefined.
	const error = hasFailed ? fetchResult?.error : undefined;
	// Keeps the same object until a listed value changes, so other renders of the provider don't
	// rerender the consumers.
	const value = useMemo(
		(): MoneyManagementState => ({
			...(status ?? UNKNOWN_STATUS),
			canViewMoneyManagement: Boolean(inBriskoMoneySplit && accountOwner && briskoPaymentsEnabled),
			refetchMoneyAccount,
			loadingMoneyAccount: runningRequestCount > 0,
			error,
			isLoaded: Boolean(status),
		}),
		[
			status,
			inBriskoMoneySplit,
			accountOwner,
			briskoPaymentsEnabled,
			refetchMoneyAccount,
			runningRequestCount,
			error,
		],
	);
	return <MoneyManagementContext value={value}>{children}</MoneyManagementContext>;
}

const getStatusOfUser = (fetchResult: FetchResult | undefined, userId: string | undefined) =>
	userId && fetchResult?.userId === userId ? fetchResult.status : undefined;
