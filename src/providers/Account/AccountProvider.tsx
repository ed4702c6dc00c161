import equal from "fast-deep-equal";
import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useMemo,
	useRef,
	useState,
} from "react";
import { useLazyQueryPromise } from "@/graphql/clients";
import { isTemporaryFailure, useRetriedQuery } from "@/graphql/recovery";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { type FetchPolicy, failureText, isSignedIn } from "@/providers/User";
import { useAppState } from "@/utils/appState";
import { ADVANCED_LOGGING_ENABLED, recordError } from "@/utils/logging";
import {
	ACCOUNT_PERMISSION_KEYS,
	type Account,
	defaultAccount,
	type Feature,
	type Lab,
} from "@/utils/permissions";
import {
	ACCOUNT_RIGHTS_STORAGE_KEY,
	ACCOUNT_STORAGE_KEY,
	readCopy,
	storage,
	storeCopy,
} from "@/utils/storage";
import { withTimeout } from "@/utils/withTimeout";
import { gqlResponseDataTransformer, timezoneOf } from "./gqlResponseDataTransformer";
import { ACCOUNT_QUERY, LABS_QUERY } from "./query";
import { type FeaturesByKey, useFeaturesByKey } from "./useFeaturesByKey";

const LONGEST_WAIT_FOR_LABS = 5000;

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
	 * Whether the service has answered or refused since the start or the sign-in. Until then, the phone's copy is used.
	 */
	hasServiceResponded: boolean;
	/** Resolves with undefined if it fails. `error` then has the reason. */
	fetchAccount(fetchPolicy?: FetchPolicy): Promise<Account | undefined>;
	/** Updates the account if a user is signed in. Retries automatically if the service is down. */
	refetchAccount(): Promise<void>;
	clearAccount(): void;
}

/** The service's last answer, stored for a start without a network. */
interface Known {
	account: Account;
	features: Feature[];
	labs: Lab[];
}
const nothing: Known = { account: defaultAccount, features: [], labs: [] };

function stored(): Known {
	const account = readCopy<Partial<Account>>(ACCOUNT_STORAGE_KEY);
	const rights = readCopy<Partial<Known>>(ACCOUNT_RIGHTS_STORAGE_KEY);
	return {
		account: {
			...defaultAccount,
			...account,
			// An earlier version stored time zones that the phone doesn't know, and then crashed at each start.
			timezone: timezoneOf(account?.timezone?.name),
		},
		features: rights?.features ?? [],
		labs: rights?.labs ?? [],
	};
}

/** Keeps equal parts as the same objects, to avoid re-renders. */
const replace =
	(next: Known) =>
	(current: Known): Known => {
		const keep = <Key extends keyof Known>(key: Key) =>
			equal(current[key], next[key]) ? current[key] : next[key];
		return { account: keep("account"), features: keep("features"), labs: keep("labs") };
	};

export function useAccount(): AccountState {
	const [{ account, features, labs }, setKnown] = useState(stored);
	const [error, setError] = useState<Error>();
	const [hasServiceResponded, setHasAnswered] = useState(false);
	const query = useLazyQueryPromise(() => ACCOUNT_QUERY);
	const queryLabs = useLazyQueryPromise(() => LABS_QUERY);
	const { featuresByKey, fetchFeaturesByKey, clearFeaturesByKey } = useFeaturesByKey();
	/** Counts logouts, so that a late answer isn't applied to the next account. */
	const cleared = useRef(0);

	const ask = useCallback(
		async (fetchPolicy: FetchPolicy = "network-only") => {
			const before = cleared.current;
			try {
				const askedLabs = withTimeout(
					queryLabs(undefined, { fetchPolicy }),
					LONGEST_WAIT_FOR_LABS,
				).then(
					({ data }) => data?.briskoLabs.nodes,
					() => undefined,
				);
				const { data } = await query(undefined, { fetchPolicy });
				const labs = (await askedLabs) ?? stored().labs;
				if (!data) throw new Error("Account fetch failed");
				if (before !== cleared.current) return undefined;
				const next = gqlResponseDataTransformer(data);
				const rights = { features: data.account.features, labs };
				storeCopy(ACCOUNT_STORAGE_KEY, next);
				storeCopy(ACCOUNT_RIGHTS_STORAGE_KEY, rights);
				setKnown(replace({ account: next, ...rights }));
				setHasAnswered(true);
				setError(undefined);
				return next;
			} catch (failure) {
				if (before !== cleared.current) return undefined;
				setError(new Error(`Account refetch failed ${failureText(failure)}`, { cause: failure }));
				if (!isTemporaryFailure(failure)) setHasAnswered(true);
				throw failure;
			}
		},
		[query, queryLabs],
	);

	const fetchAccount = useCallback(
		(fetchPolicy?: FetchPolicy) => {
			setError(undefined);
			void fetchFeaturesByKey();
			return ask(fetchPolicy).catch(() => undefined);
		},
		[ask, fetchFeaturesByKey],
	);

	const askUntilKnown = useRetriedQuery(async () => {
		if (await isSignedIn()) await ask();
	});
	const refetchAccount = useCallback(() => {
		void fetchFeaturesByKey();
		return askUntilKnown();
	}, [fetchFeaturesByKey, askUntilKnown]);

	const clearAccount = useCallback(() => {
		cleared.current++;
		setKnown(nothing);
		setError(undefined);
		setHasAnswered(false);
		storage.multiRemove([ACCOUNT_STORAGE_KEY, ACCOUNT_RIGHTS_STORAGE_KEY]);
		clearFeaturesByKey();
	}, [clearFeaturesByKey]);

	const restFeatures = useMemo(
		() =>
			ACCOUNT_PERMISSION_KEYS.map((name) => ({
				name,
				enabled: account[name] === true,
				available: true,
			})),
		[account],
	);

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
		...nothing,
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
		const state = useAccount();
		const { features, refetchAccount } = state;
		useAdvancedLogging(features);
		useEffect(() => {
			void refetchAccount();
		}, [refetchAccount]);
		useRefetchOnConnection(refetchAccount);
		useAppState((state) => void (state === "active" && refetchAccount()));
		return <Context value={state}>{children}</Context>;
	}
	return { Context, AccountProvider };
}

export const { Context: AccountContext, AccountProvider } = createAccountContext();

/** The signed-in user's business. */
export const useAccountContext = () => useContext(AccountContext);
