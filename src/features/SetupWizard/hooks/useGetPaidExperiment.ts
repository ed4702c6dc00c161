import { useCallback, useState } from "react";
import { EXPERIMENTS, FLAGS, useExperiments, useFlags } from "@/providers/FlagExperiment";
import { withTimeout } from "@/utils/withTimeout";

/** How long the choices wait for the answer. */
const PATIENCE = 3000;

/** Whether getting paid is one of the priorities to choose from. */
export function useGetPaidExperiment() {
	const { flagEnabled } = useFlags();
	const { experimentEnabled, checkExperimentWithFreshData } = useExperiments();
	const [loading, setLoading] = useState(false);
	const refetch = useCallback(async () => {
		setLoading(true);
		const check = checkExperimentWithFreshData(EXPERIMENTS.MobileSetupWizardGetPaid);
		// Without an answer, the last known result applies.
		await withTimeout(check, PATIENCE).catch(() => undefined);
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
