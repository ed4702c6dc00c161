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
import { type Answer, createExperimentsMap, createFlagsMap, setUserTags } from "./maps";
import { FLAG_EXPERIMENT_QUERY, flagVariables } from "./query";

const POLL_INTERVAL = 900_000;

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
	/** Rejects when the service doesn't answer. */
	refetchFlagsAndExperiments(fetchPolicy?: FetchPolicy): Promise<void>;
	clearFlagsAndExperiments(): void;
}

const off: FlagExperimentState = {
	flags: { flagEnabled: () => false, flagStatus: () => undefined },
	experiments: {
		experimentEnabled: () => false,
		experimentVariation: () => undefined,
		checkExperimentWithFreshData: async () => false,
	},
	refetchFlagsAndExperiments: async () => undefined,
	clearFlagsAndExperiments: () => undefined,
};

export const FlagExperimentContext = createContext(off);
FlagExperimentContext.displayName = "FlagExperimentContext";

const recorded = new Map<string, string>();

/** Records each value only once, since every row of a long list reads the same flag. */
function record(name: string, value = "off"): boolean {
	if (recorded.get(name) !== value) {
		recorded.set(name, value);
		recordFeatureFlagEvaluation(name, value);
	}
	return value === "on";
}

function useFlagExperiment(): FlagExperimentState {
	const query = useLazyQueryPromise(() => FLAG_EXPERIMENT_QUERY);
	const [answer, setAnswer] = useState(() => readCopy<Answer>(FLAGS_STORAGE_KEY));
	/** Counts logouts, so that a late answer isn't applied to the next user. */
	const cleared = useRef(0);

	const fetchAnswer = useCallback(
		async (fetchPolicy: FetchPolicy = "network-only"): Promise<Answer> => {
			const before = cleared.current;
			const { data } = await query(flagVariables, { fetchPolicy });
			if (!data) throw new Error("Flags fetch failed");
			if (before !== cleared.current) return {};
			storeCopy(FLAGS_STORAGE_KEY, data);
			setAnswer((current) => (equal(current, data) ? current : data));
			return data;
		},
		[query],
	);

	// Until there is an answer, the last one is used.
	const poll = useRetriedQuery(async () => {
		if (await isSignedIn()) await fetchAnswer();
	});
	useEffect(() => {
		void poll();
		const timer = setInterval(poll, POLL_INTERVAL);
		return () => clearInterval(timer);
	}, [poll]);

	const nodes = answer?.flags?.nodes;
	useEffect(() => setUserTags(nodes), [nodes]);

	return useMemo(() => {
		const flags = createFlagsMap(answer);
		const experiments = createExperimentsMap(answer);
		return {
			flags: {
				flagEnabled: (name) => record(name, flags.get(name)),
				flagStatus: (name) => flags.get(name),
			},
			experiments: {
				experimentEnabled: (name) => record(name, experiments.get(name)),
				experimentVariation: (name) => experiments.get(name),
				checkExperimentWithFreshData: async (name) =>
					record(name, createExperimentsMap(await fetchAnswer()).get(name)),
			},
			refetchFlagsAndExperiments: async (fetchPolicy) => {
				await fetchAnswer(fetchPolicy);
			},
			clearFlagsAndExperiments: () => {
				cleared.current++;
				setAnswer(undefined);
				storage.remove(FLAGS_STORAGE_KEY);
			},
		};
	}, [answer, fetchAnswer]);
}

/** Provides the user's feature flags and experiments. */
export function FlagExperimentProvider({ children }: PropsWithChildren) {
	return <FlagExperimentContext value={useFlagExperiment()}>{children}</FlagExperimentContext>;
}

export const useFlags = (): Flags => useContext(FlagExperimentContext).flags;
export const useExperiments = (): Experiments => useContext(FlagExperimentContext).experiments;
export const useRefetchFlagsAndExperiments = () =>
	useContext(FlagExperimentContext).refetchFlagsAndExperiments;
