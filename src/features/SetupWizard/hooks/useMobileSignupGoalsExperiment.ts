import { EXPERIMENTS, useExperiments } from "@/providers/FlagExperiment";

/** Whether the top priority is asked after the benefits; the other experiment asks for it in its own way. */
export function useMobileSignupGoalsExperiment() {
	const { experimentEnabled } = useExperiments();
	return {
		inMobileSignupGoalsExperiment:
			!experimentEnabled(EXPERIMENTS.ObservingMobileIntent) &&
			experimentEnabled(EXPERIMENTS.MobileSignupGoals),
	};
}
