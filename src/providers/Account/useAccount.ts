import equal from "fast-deep-equal";
import { useCallback, useMemo, useRef, useState } from "react";
import { useLazyQueryPromise } from "@/graphql/clients";
import { isTemporaryFailure, useRetriedQuery } from "@/graphql/recovery";
import { type FetchPolicy, failureText, isSignedIn } from "@/providers/User";
import { ACCOUNT_PERMISSION_KEYS, type Account, type Feature, type Lab } from "@/utils/permissions";
import { withTimeout } from "@/utils/withTimeout";
import {
	type AccountData,
	deleteAccountCopy,
	noAccountData,
	readAccountCopy,
	storeAccountCopy,
} from "./accountCopy";
import { gqlResponseDataTransformer } from "./gqlResponseDataTransformer";
import { ACCOUNT_QUERY, LABS_QUERY } from "./query";
import { type FeaturesByKey, useFeaturesByKey } from "./useFeaturesByKey";

const LABS_TIMEOUT_MS = 5000;

export interface AccountState {
	account: Account;
	features: Feature[];
	/** Account properties in the form of features. */
	restFeatures: Feature[];
	labs: Lab[];
	/** Read with `useFeature`. */
	featuresByKey: FeaturesByKey;
	error: Error | undefined;
	/**
	 * Whether the service has returned the account or refused it since the start or the sign-in. Until then, the phone's
	 * copy is used.
	 */
	hasServiceResponded: boolean;
	/** Resolves with undefined if it fails. `error` then has the reason. */
	fetchAccount(fetchPolicy?: FetchPolicy): Promise<Account | undefined>;
	/** Updates the account if a user is signed in. Retries automatically if the service is down. */
	refetchAccount(): Promise<void>;
	clearAccount(): void;
}

/** Keeps equal parts as the same objects, to avoid re-renders. */
const reuseEqualParts = (current: AccountData, next: AccountData): AccountData => ({
	account: equal(current.account, next.account) ? current.account : next.account,
	features: equal(current.features, next.features) ? current.features : next.features,
	labs: equal(current.labs, next.labs) ? current.labs : next.labs,
});

/** The account's switches in the form of features. */
const getRestFeatures = (account: Account): Feature[] =>
	ACCOUNT_PERMISSION_KEYS.map((name) => ({
		name,
		enabled: account[name] === true,
		available: true,
	}));

/** Returns a function that resolves with undefined if the service doesn't return the labs in time. */
function useFetchLabs() {
	const queryLabs = useLazyQueryPromise(() => LABS_QUERY);
	return useCallback(
		async (fetchPolicy: FetchPolicy) => {
			try {
				const query = queryLabs(undefined, { fetchPolicy });
				const { data } = await withTimeout(query, LABS_TIMEOUT_MS);
				return data?.briskoLabs.nodes;
			} catch {
				return undefined;
			}
		},
		[queryLabs],
	);
}

export function useAccount(): AccountState {
	const [{ account, features, labs }, setAccountData] = useState(readAccountCopy);
	const [error, setError] = useState<Error>();
	const [hasServiceResponded, setHasServiceResponded] = useState(false);
	const queryAccount = useLazyQueryPromise(() => ACCOUNT_QUERY);
	const fetchLabs = useFetchLabs();
	const { featuresByKey, fetchFeaturesByKey, clearFeaturesByKey } = useFeaturesByKey();
	/** Counts logouts, so that a late response isn't applied to the next account. */
	const logoutCount = useRef(0);

	const updateAccount = useCallback(
		async (fetchPolicy: FetchPolicy = "network-only") => {
			const logoutCountBefore = logoutCount.current;
			const isLoggedOut = () => logoutCountBefore !== logoutCount.current;
			try {
				const labsPromise = fetchLabs(fetchPolicy);
				const { data } = await queryAccount(undefined, { fetchPolicy });
				const newLabs = (await labsPromise) ?? readAccountCopy().labs;
				if (!data) throw new Error("Account fetch failed");
				if (isLoggedOut()) return undefined;
				const newData: AccountData = {
					account: gqlResponseDataTransformer(data),
					features: data.account.features,
					labs: newLabs,
				};
				storeAccountCopy(newData);
				setAccountData((current) => reuseEqualParts(current, newData));
				setHasServiceResponded(true);
				setError(undefined);
				return newData.account;
			} catch (failure) {
				if (isLoggedOut()) return undefined;
				setError(new Error(`Account refetch failed ${failureText(failure)}`, { cause: failure }));
				if (!isTemporaryFailure(failure)) setHasServiceResponded(true);
				throw failure;
			}
		},
		[queryAccount, fetchLabs],
	);

	const fetchAccount = useCallback(
		(fetchPolicy?: FetchPolicy) => {
			setError(undefined);
			void fetchFeaturesByKey();
			return updateAccount(fetchPolicy).catch(() => undefined);
		},
		[updateAccount, fetchFeaturesByKey],
	);

	const updateAccountWithRetries = useRetriedQuery(async () => {
		if (await isSignedIn()) await updateAccount();
	});
	const refetchAccount = useCallback(() => {
		void fetchFeaturesByKey();
		return updateAccountWithRetries();
	}, [fetchFeaturesByKey, updateAccountWithRetries]);

	const clearAccount = useCallback(() => {
		logoutCount.current++;
		setAccountData(noAccountData);
		setError(undefined);
		setHasServiceResponded(false);
		deleteAccountCopy();
		clearFeaturesByKey();
	}, [clearFeaturesByKey]);

	const restFeatures = useMemo(() => getRestFeatures(account), [account]);

	return useMemo(
		() => ({
			account,
			features,
			restFeatures,
			labs,
			featuresByKey,
			error,
			hasServiceResponded,
			fetchAccount,
			refetchAccount,
			clearAccount,
		}),
		[
			account,
			features,
			restFeatures,
			labs,
			featuresByKey,
			error,
			hasServiceResponded,
			fetchAccount,
			refetchAccount,
			clearAccount,
		],
	);
}
