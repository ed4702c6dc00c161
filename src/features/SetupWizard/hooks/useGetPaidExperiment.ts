import { useCallback, useState } from "react";
import { EXPERIMENTS, FLAGS, useExperiments, useFlags } from "@/providers/FlagExperiment";
import { inTime } from "@/utils/inTime";

/** Nobody waits longer to see the choices. */
const PATIENCE = 3000;

/** Whether getting paid is one of the priorities to choose from. */
export function useGetPaidExperiment() {
	const { flagEnabled } = useFlags();
	const { experimentEnabled, checkExperimentWithFreshData } = useExperiments();
	const [loading, setLoading] = useState(false);
	const refetch = useCallback(async () => {
		setLoading(true);
		const check = checkExperimentWithFreshData(EXPERIMENTS.MobileSetupWizardGetPaid);
		// Without an answer the last one holds.
		await inTime(check, PATIENCE).catch(() => undefined);
		setLoading(false);
	}, [checkExperimentWithFreshData]);
	return {
		enabled: experimentEnabled(EXPERIMENTS.MobileSetupWizardGetPaid),
		/** The service asks the app to make sure. */
		available: flagEnabled(FLAGS.MobileSetupWizardGetPaid),
		loading,
		refetch,
	};
}
