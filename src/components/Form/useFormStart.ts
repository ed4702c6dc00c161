import { useRef } from "react";
import { useIntl } from "react-intl";
import type { LoadAndErrorProps } from "@/components/LoadAndError";
import { useShouldKeepWaiting } from "@/hooks/useShouldKeepWaiting";
import { commonMessages } from "@/intl";
import type { FormDependency } from "./dependencies";

interface Source {
	error?: LoadAndErrorProps["error"];
	loading: boolean;
	refetch: () => Promise<unknown>;
}

interface Default extends Source {
	data?: unknown;
}

interface StartOptions<Values> {
	/** The records that the new one is made from. The form can't do without them. */
	sourceRecords?: readonly (Source & {
		/** False for a record that the opening screen hasn't passed. */
		isNeeded: boolean;
		record: unknown;
	})[];
	/** The business's defaults, by the names that the user reads if they are missing. Offline, the form opens without them. */
	defaults?: { [name in FormDependency["name"]]?: Default };
	/** Whether the form also waits for something else. */
	isBusy?: boolean;
	getInitialValues: () => Values;
}

interface FormStart<Values> {
	/** Undefined until the form can open. */
	initialValues: Values | undefined;
	/** For `LoadAndError`. It also tells if a record that the form is made from is deleted while the form is open. */
	problem: LoadAndErrorProps;
	/** For `FormDependencies`, so that no default that is still missing is saved as "none". */
	dependencies: FormDependency[];
}

const isMissing = ({ data, loading, error }: Default) =>
	data === undefined && (loading || Boolean(error));

/**
 * The initial values of a new record's form, from the current data. Pass the later ones to the form, too: it fills them
 * in where the user hasn't changed anything.
 */
export function useFormStart<Values>({
	sourceRecords = [],
	defaults: defaultsByName = {},
	isBusy = false,
	getInitialValues,
}: StartOptions<Values>): FormStart<Values> {
	const { formatMessage } = useIntl();
	const defaults = Object.values(defaultsByName);
	const missingRecords = sourceRecords.filter(({ isNeeded, record }) => isNeeded && !record);
	const isWaiting = useShouldKeepWaiting(
		isBusy || defaults.some((source) => source.loading && isMissing(source)),
	);
	const latestStart = useRef<{ values: Values; isComplete: boolean }>(undefined);
	const isComplete = !defaults.some(isMissing);
	// The values stay when a source is lost, for instance because the client is deleted meanwhile.
	const wouldLoseDefaults = !isComplete && latestStart.current?.isComplete;
	if (missingRecords.length === 0 && !isWaiting && !wouldLoseDefaults) {
		latestStart.current = { values: getInitialValues(), isComplete };
	}
	const initialValues = latestStart.current?.values;

	function findProblem(): LoadAndErrorProps {
		const isRecordGone = missingRecords.some(({ error, loading }) => !error && !loading);
		if (isRecordGone) return { error: { message: formatMessage(commonMessages.recordGone) } };
		// An open form shows by itself which defaults are missing.
		const shownSources = initialValues ? sourceRecords : [...sourceRecords, ...defaults];
		const failedSources = shownSources.filter(({ error }) => error);
		return {
			loading: !initialValues && !missingRecords.some(({ error }) => error),
			hasData: initialValues !== undefined,
			error: failedSources[0]?.error,
			// Each query reports its own errors.
			onRetry: () => Promise.allSettled(failedSources.map(({ refetch }) => refetch())),
		};
	}

	const dependencies = Object.entries(defaultsByName).map(([name, source]) => ({
		name: name as FormDependency["name"],
		isLoaded: !isMissing(source),
		error: source.error,
		refetch: source.refetch,
	}));
	return { initialValues, problem: findProblem(), dependencies };
}
