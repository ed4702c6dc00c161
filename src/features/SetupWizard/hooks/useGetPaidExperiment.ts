import { useCallback, useState } from "react";
import { EXPERIMENTS, FLAGS, useExperiments, useFlags } from "@/providers/FlagExperiment";
import { withTimeout } from "@/utils/withTimeout";

/** How long the goals may wait for the experiment's newest result. */
const EXPERIMENT_TIMEOUT_MS = 3000;

/** Whether getting paid is one of the priorities to choose from. */
export function useGetPaidExperiment() {
	const { flagEnabled } = useFlags();
	const { experimentEnabled, checkExperimentWithFreshData } = useExperiments();
	const [loading, setLoading] = useState(false);
	const refetch = useCallback(async () => {
		setLoading(true);
		const resultPromise = checkExperimentWithFreshData(EXPERIMENTS.MobileSetupWizardGetPaid);
		// Without a response, the last known result applies.
		await withTimeout(resultPromise, EXPERIMENT_TIMEOUT_MS).catch(() => undefined);
		setLoading(false);
	}, [checkExperimentWithFreshData]);
	return {
		enabled: experimentEnabled(EXPERIMENTS.MobileSetupWizardGetPaid),
		/** Whether the result has to be refetched before the choices are shown. */
		available: flagEnabled(FLAGS.MobileSetupWizardGetPaid),
		loading,
		refetch,
	};
}
