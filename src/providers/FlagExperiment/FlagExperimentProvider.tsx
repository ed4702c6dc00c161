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
import { useRetriedQuery } from "@/graphql/recovery";
import { type FetchPolicy, isSignedIn } from "@/providers/User";
import { recordFeatureFlagEvaluation } from "@/utils/logging";
import { FLAGS_STORAGE_KEY, readCopy, storage, storeCopy } from "@/utils/storage";
import { createExperimentsMap, createFlagsMap, type FlagData, setUserTags } from "./maps";
import { FLAG_EXPERIMENT_QUERY, flagVariables } from "./query";

const POLL_INTERVAL_MS = 900_000;

/** Names are the service's: `flagEnabled(FLAGS.TipsOnMobile)`. */
interface Flags {
	flagEnabled(name: string): boolean;
	/** "on", "off" or another value such as "wip". Undefined until it is known. */
	flagStatus(name: string): string | undefined;
}

interface Experiments {
	experimentEnabled(name: string): boolean;
	experimentVariation(name: string): string | undefined;
	/** Fetches the current value. Rejects if that fails. */
	checkExperimentWithFreshData(name: string): Promise<boolean>;
}

interface FlagExperimentState {
	flags: Flags;
	experiments: Experiments;
	/** Rejects when the service doesn't respond. */
	refetchFlagsAndExperiments(fetchPolicy?: FetchPolicy): Promise<void>;
	clearFlagsAndExperiments(): void;
}

const everythingOff: FlagExperimentState = {
	flags: { flagEnabled: () => false, flagStatus: () => undefined },
	experiments: {
		experimentEnabled: () => false,
		experimentVariation: () => undefined,
		checkExperimentWithFreshData: async () => false,
	},
	refetchFlagsAndExperiments: async () => undefined,
	clearFlagsAndExperiments: () => undefined,
};

export const FlagExperimentContext = createContext(everythingOff);
FlagExperimentContext.displayName = "FlagExperimentContext";

const recordedValues = new Map<string, string>();

/** Records each value only once, since every row of a long list reads the same flag. */
function recordAndCheckIfOn(name: string, value = "off"): boolean {
	if (recordedValues.get(name) !== value) {
		recordedValues.set(name, value);
		recordFeatureFlagEvaluation(name, value);
	}
	return value === "on";
}

function useFlagExperiment(): FlagExperimentState {
	const queryFlags = useLazyQueryPromise(() => FLAG_EXPERIMENT_QUERY);
	const [flagData, setFlagData] = useState(() => readCopy<FlagData>(FLAGS_STORAGE_KEY));
	/** Counts logouts, so that a late response isn't applied to the next user. */
	const logoutCount = useRef(0);

	const fetchFlagData = useCallback(
		async (fetchPolicy: FetchPolicy = "network-only"): Promise<FlagData> => {
			const logoutCountBefore = logoutCount.current;
			const { data } = await queryFlags(flagVariables, { fetchPolicy });
			if (!data) throw new Error("Flags fetch failed");
			if (logoutCountBefore !== logoutCount.current) return {};
			storeCopy(FLAGS_STORAGE_KEY, data);
			setFlagData((current) => (equal(current, data) ? current : data));
			return data;
		},
		[queryFlags],
	);

	// Until there is a response, the stored one is used.
	const refetchIfSignedIn = useRetriedQuery(async () => {
		if (await isSignedIn()) await fetchFlagData();
	});
	useEffect(() => {
		void refetchIfSignedIn();
		const timer = setInterval(refetchIfSignedIn, POLL_INTERVAL_MS);
		return () => clearInterval(timer);
	}, [refetchIfSignedIn]);

	const flagNodes = flagData?.flags?.nodes;
	useEffect(() => setUserTags(flagNodes), [flagNodes]);

	return useMemo(() => {
		const flags = createFlagsMap(flagData);
		const experiments = createExperimentsMap(flagData);
		return {
			flags: {
				flagEnabled: (name) => recordAndCheckIfOn(name, flags.get(name)),
				flagStatus: (name) => flags.get(name),
			},
			experiments: {
				experimentEnabled: (name) => recordAndCheckIfOn(name, experiments.get(name)),
				experimentVariation: (name) => experiments.get(name),
				checkExperimentWithFreshData: async (name) => {
					const freshData = await fetchFlagData();
					return recordAndCheckIfOn(name, createExperimentsMap(freshData).get(name));
				},
			},
			refetchFlagsAndExperiments: async (fetchPolicy) => {
				await fetchFlagData(fetchPolicy);
			},
			clearFlagsAndExperiments: () => {
				logoutCount.current++;
				setFlagData(undefined);
				storage.remove(FLAGS_STORAGE_KEY);
			},
		};
	}, [flagData, fetchFlagData]);
}

/** Provides the user's feature flags and experiments. */
export function FlagExperimentProvider({ children }: PropsWithChildren) {
	const state = useFlagExperiment();
	return <FlagExperimentContext value={state}>{children}</FlagExperimentContext>;
}

export const useFlags = (): Flags => useContext(FlagExperimentContext).flags;
export const useExperiments = (): Experiments => useContext(FlagExperimentContext).experiments;
export const useRefetchFlagsAndExperiments = () =>
	useContext(FlagExperimentContext).refetchFlagsAndExperiments;
